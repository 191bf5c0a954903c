/** The address by which a phone finds this machine. Without it the sandbox is there for this machine alone. */
export const phoneHost = process.env.PHONE_HOST;

/** This machine's own names, among them the one that Android's emulator has for it. */
const ownNames = ['localhost', '127.0.0.1', '[::1]', '10.0.2.2'];

const isHere = (address: string) => {
  const name = URL.parse(address)?.hostname;
  return name !== undefined && (ownNames.includes(name) || name === phoneHost);
};

/**
 * Whether a request may be answered. Pages of other sites can send some from the developer's browser, also to a
 * name of their own that leads to this machine.
 */
export const isFromHere = ({ url, headers }: Request): boolean =>
  isHere(url) && isHere(headers.get('origin') ?? url);

/** Also leaves out the pages of other servers on this machine. */
export const isFromOwnPage = ({ url, headers }: Request): boolean =>
  (headers.get('origin') ?? new URL(url).origin) === new URL(url).origin;
