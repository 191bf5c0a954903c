/**
 * Callers of a port are checked against its phone side, `x.ts`. Every other side of it (`x.web.ts`, `x.ios.ts`)
 * promises the same, and doesn't compile when it breaks the promise:
 *
 *     export type Port = SamePort<typeof import('./x'), typeof import('./x.web')>;
 */
export type SamePort<Phone, Other extends Phone> = Other;
