/** The plural of an English noun, as far as a clothes shop has them. */
export function toPlural(noun: string): string {
  // Tights and shorts come in pairs.
  if (!noun || /[^s]s$/i.test(noun)) return noun;
  if (/scarf$/i.test(noun)) return `${noun.slice(0, -1)}ves`;
  if (/[^aeiou]y$/i.test(noun)) return `${noun.slice(0, -1)}ies`;
  return /(s|x|z|ch|sh)$/i.test(noun) ? `${noun}es` : `${noun}s`;
}
