import { useActivatedRoute } from '@framework/app-shell/router';
import { mergeOptions } from '@platform/navigation';
import { useEffect } from 'react';

/** Titles the screen by what it has loaded: whoever comes by a link brings no title along. */
export function useScreenTitle(text: string | undefined) {
  const { id } = useActivatedRoute();
  useEffect(() => {
    // By the screen's id: the shopper may be on another one by now.
    if (text) mergeOptions(id, { topBar: { title: { text } } });
  }, [id, text]);
}
