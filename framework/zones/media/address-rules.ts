export interface AddressRules {
  /** The page that the shopper came for. */
  targetUrl?: string;
  /** What stays in the page; "*" stands for any characters. Without any, the target and what lies below it. */
  domainWhiteList?: readonly string[];
  /** Addresses that stand for a screen of the app. */
  specialUrls?: ReadonlyArray<{ captureUrl: string; redirectUrl: string }>;
  /** All addresses stay in the page. */
  ignoreWebViewRedirects?: boolean;
}

/** Read piece by piece: as a regular expression, a document's pattern could take forever. */
function fits(address: string, pattern: string): boolean {
  const [start = '', ...pieces] = pattern.split('*');
  const end = pieces.pop();
  if (end === undefined) return address === pattern;
  if (!address.startsWith(start)) return false;
  let place = start.length;
  for (const piece of pieces) {
    const found = address.indexOf(piece, place);
    if (found < 0) return false;
    place = found + piece.length;
  }
  return address.endsWith(end) && address.length - end.length >= place;
}

function isAllowed(address: string, { targetUrl = '', domainWhiteList = [] }: AddressRules): boolean {
  if (domainWhiteList.length > 0)
    return domainWhiteList.some((pattern) => pattern !== '' && fits(address, pattern));
  const target = targetUrl.replace(/\/$/, '');
  return targetUrl === '' || address === target || address.startsWith(`${target}/`);
}

/** Whether an address leaves the page for the system, and which screen of the app it stands for. */
export function judgeAddress(address: string, rules: AddressRules): { isForeign: boolean; screen?: string } {
  if (rules.ignoreWebViewRedirects) return { isForeign: false };
  const special = rules.specialUrls?.find(({ captureUrl }) => captureUrl === address);
  return { isForeign: !isAllowed(address, rules), screen: special?.redirectUrl };
}
