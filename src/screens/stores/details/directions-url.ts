import type { CommerceStore } from '@framework/commerce/records';

/** Would end the label for the app that gets it. Blanks are fine. */
const escapeLabel = (text: string) => text.replace(/[%&#]/g, encodeURIComponent);

/** Opens the device's own maps with the store. A browser has none. */
export function directionsUrl({ name, address }: CommerceStore, os: string): string | undefined {
  const position = `${address.latitude},${address.longitude}`;
  const label = escapeLabel(`Solvane ${name}`);
  if (os === 'ios') return `maps:0,0?q=${label}@${position}`;
  if (os === 'android') return `geo:0,0?q=${position}(${label})`;
  return undefined;
}
