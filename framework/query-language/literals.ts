import { Pattern } from './pattern';
import {
  type DqlValue,
  isMergeFieldLiteral,
  isNullLiteral,
  isRegExpLiteral,
  isUndefinedLiteral,
  type ValueToken,
} from './tokens';

/** What a literal stands for. Of a pattern, that is a new one each time; one that can't be had throws. */
export function extractValueFromConstantLiteralToken(token: ValueToken): DqlValue {
  if (isRegExpLiteral(token)) return new Pattern(token.value);
  if (isNullLiteral(token)) return null;
  return isUndefinedLiteral(token) || isMergeFieldLiteral(token) ? undefined : token.value;
}
