import { keys, TLi18n } from '@src/i18n';

/**
 * What a form says when the shop hasn't done what it was asked to. The thunks of the account reject with a text when
 * it has refused. Else the entries may well be right.
 */
export const refusalText = (reason: unknown, refused: string): string =>
  typeof reason === 'string' ? refused : TLi18n.string(keys.errors.generic);
