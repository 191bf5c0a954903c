import { addContext } from './contexts';
import {
  makeRawDataResolver,
  makeResolver,
  makeStringResolver,
  resolveToData,
  resolveToJoinedString,
} from './evaluator';
import { extractValueFromConstantLiteralToken } from './literals';
import { parseMixedExpression, parsePureExpression, quotedStringLiteralTokenParser } from './parser';
import * as Lens from './path-lens';
import { getPipesMap } from './pipes/registry';
import { formatAST } from './printer';
import * as Tokens from './tokens';
import * as Tools from './tools';

/** All that can be done with expressions. */
export const Parser = {
  formatAST,
  parseMixedExpression,
  parsePureExpression,
  quotedStringLiteralTokenParser,
  makeResolver,
  resolveToJoinedString,
  resolveToData,
  makeStringResolver,
  makeRawDataResolver,
  getPipesMap,
  Lens,
  Tokens: { ...Tokens, extractValueFromConstantLiteralToken },
  Tools,
  addContext,
};
