import { listing } from './listing.ts';

const vocabulary = [...new Set(listing.flatMap(({ words }) => words))];

/** Whether what was typed begins a word but for one slip. */
function hasOneSlip(typed: string, word: string): boolean {
  const slip = [...typed].findIndex((letter, index) => letter !== word[index]);
  const [rest, meant] = [typed.slice(slip), word.slice(slip)];
  const [first = '', second = ''] = rest;
  const isOneTooMany = meant.startsWith(rest.slice(1));
  const isOneMissing = meant.slice(1).startsWith(rest);
  const isOneWrong = meant.slice(1).startsWith(rest.slice(1));
  const areTwoSwapped = meant.startsWith(second + first + rest.slice(2));
  return isOneTooMany || isOneMissing || isOneWrong || areTwoSwapped;
}

/** The word of the shop that was meant, if there is one. Nobody mistakes its first letter. */
export function correct(typed: string): string {
  if (typed.length <= 3 || vocabulary.some((word) => word.startsWith(typed))) return typed;
  return vocabulary.find((word) => word[0] === typed[0] && hasOneSlip(typed, word)) ?? typed;
}
