import { makeBooleanLiteral, makeNullLiteral, makeUndefinedLiteral, type ValueToken } from './tokens';

const name = '[A-Za-z_]\\w*';

/** What can stand in a path without quotes. */
export const IDENTIFIER_REGEX_WHOLE_WORD = new RegExp(`^${name}$`);

/** The same, from where the pattern is set to. */
export const NAME = new RegExp(name, 'y');

/** Where a value begins, these are no names. */
export const literalWords: ReadonlyMap<string, ValueToken> = new Map<string, ValueToken>([
  ['true', makeBooleanLiteral(true)],
  ['false', makeBooleanLiteral(false)],
  ['null', makeNullLiteral()],
  ['undefined', makeUndefinedLiteral()],
]);
