import { keys, TLi18n } from '@src/i18n';

/**
 * What a form says when the shop hasn't done what it was asked to. The thunks of the account reject with a text when the
 * shop has refused; else the shopper isn't to blame, but perhaps the connection.
 */
export const refusalText = (reason: unknown, refused: string): string =>
  typeof reason === 'string' ? refused : TLi18n.string(keys.errors.generic);
