import type { CommerceCategory, CommerceSearchSuggestion } from '@framework/commerce/records';
import { commerceDataSource } from '@src/data/shop/instances';
import { isUsRegion } from '@src/environment/regions';
import { useEffect, useRef, useState } from 'react';
import { closestMatch } from './closest-match';
import { getAllSuggestions, getRelatedCategories, hasSuggestions } from './suggestions';

const PAUSE_MS = 300;
const MIN_LENGTH = 3;

/** What the shopper types, and what the shop suggests at each pause in the typing. */
export function useSuggestions(categories?: readonly CommerceCategory[]) {
  const [text, setText] = useState('');
  /** The last text for which it is known what the shop suggests; none after a request that failed. */
  const [settledText, setSettledText] = useState('');
  const [answer, setAnswer] = useState<CommerceSearchSuggestion>();
  const lastRequest = useRef(0);

  useEffect(() => {
    if (!text) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      if (text.length >= MIN_LENGTH) {
        lastRequest.current += 1;
        const request = lastRequest.current;
        try {
          const suggested = await commerceDataSource.searchSuggestion(text);
          // It may have taken longer than the answer to a later request.
          if (request === lastRequest.current) setAnswer(suggested);
        } catch (error) {
          console.warn('There are no search suggestions', error);
          if (isCurrent) setSettledText('');
          return;
        }
      }
      if (isCurrent) setSettledText(text);
    }, PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text]);

  const changeText = (typed: string) => {
    setText(typed);
    if (typed) return;
    lastRequest.current += 1;
    setSettledText('');
    setAnswer(undefined);
  };

  const suggestions = answer && getAllSuggestions(answer, { withPhysicalGiftCards: !isUsRegion() });

  // A word without suggestions is still offered the last one that had some.
  const [didYouMean, setDidYouMean] = useState<string>();
  const titles = suggestions?.map(({ title }) => title) ?? [];
  const closest = closestMatch(text, titles);
  if (closest && closest !== didYouMean) setDidYouMean(closest);

  return {
    text,
    changeText,
    settledText,
    /** Whether the shop suggests anything, be it left out of the list. */
    hasSuggestions: answer !== undefined && hasSuggestions(answer),
    suggestions,
    relatedCategories: answer && categories && getRelatedCategories(answer, categories),
    didYouMean,
  };
}
