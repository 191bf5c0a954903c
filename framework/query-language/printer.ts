/*
 * Turns the tokens of an expression back into its text. Text tokens without pipes are written as
 * they are, the rest as groups in braces, made of an operand and its pipes. An argument that has
 * pipes becomes a group again, so printGroup, printPipe and printArgument call each other as deep
 * as the tokens are nested. Nothing is changed on the way.
 */
import {
  BOOLEAN_LITERAL_TAG,
  type DataContext,
  type DqlExpression,
  EXTERNAL_SCOPE_TAG,
  INDEXED_SCOPE_TAG,
  INSPECT_SCOPE_TAG,
  isStringLiteral,
  NULL_LITERAL_TAG,
  type PathElement,
  PIPEABLE_SCOPE_WITH_PATH_TAG,
  type PipeFunction,
  REG_EXP_LITERAL_TAG,
  ROOT_SCOPE_TAG,
  type Root,
  STRING_LITERAL_TAG,
  TAGGED_INDEXED_SCOPE_TAG,
  UNDEFINED_LITERAL_TAG,
  type ValueToken,
} from './tokens';
import { IDENTIFIER_REGEX_WHOLE_WORD, literalWords } from './words';

/**
 * Double quotes are preferred. A text that holds one gets single quotes, with its own single
 * quotes escaped: a "b" 'c' is written as 'a "b" \'c\''.
 */
const printString = (text: string) => (text.includes('"') ? `'${text.replaceAll("'", "\\'")}'` : `"${text}"`);

/**
 * String(-0) is "0", which would lose the sign.
 */
const printNumber = (value: number) => (Object.is(value, -0) ? '-0' : String(value));

export function printScope(scope: DataContext): string {
  switch (scope._tag) {
    case INDEXED_SCOPE_TAG:
      return scope.value > 0 ? `$parent[${scope.value}]` : '$this';
    case TAGGED_INDEXED_SCOPE_TAG: {
      // Index 0 is left out, so $(CategoryZone[0]) is written as $(CategoryZone).
      const { tag = '', index = 0 } = scope.value;
      return `$(${tag}${index > 0 ? `[${index}]` : ''})`;
    }
    case ROOT_SCOPE_TAG:
      return '$root';
    case EXTERNAL_SCOPE_TAG:
      return '$external';
    case INSPECT_SCOPE_TAG:
      return '$inspect';
    default:
      return '';
  }
}

function printStep({ name }: PathElement, index: number): string {
  // Leading zeros and a plus are dropped, as in "007", which gives [7]. For "0" the pattern steps
  // back so that one digit is left, which gives [0].
  const [, minus = '', digits] = /^\s*(?:\+|(-))?0*(\d+)/.exec(name) ?? [];
  if (digits) return `[${minus}${digits}]`;
  // A word such as true would be read as a literal at the start of a path, but not further on:
  // ['true'].null.
  const isBare = IDENTIFIER_REGEX_WHOLE_WORD.test(name) && !(index === 0 && literalWords.has(name));
  return isBare ? name : `['${name}']`;
}

const join = (left: string, right: string) =>
  left === '' || right === '' || right.startsWith('[') ? left + right : `${left}.${right}`;

function printRoot({ dataContext, paths }: Root): string {
  const path = paths.map(printStep).reduce(join, '');
  const isNearest = dataContext._tag === INDEXED_SCOPE_TAG && dataContext.value === 0;
  // The nearest context goes without saying when a named step follows. $this stays if the path is
  // empty or begins with a digit, as in $this[0].title.
  const isScopeKnown = isNearest && paths[0] && !/^\d/.test(paths[0].name);
  return join(isScopeKnown ? '' : printScope(dataContext), path);
}

function printOperand(token: ValueToken): string {
  switch (token._tag) {
    case STRING_LITERAL_TAG:
      return printString(token.value);
    case REG_EXP_LITERAL_TAG:
      return `/${token.value.source}/${token.value.flags}`;
    case NULL_LITERAL_TAG:
      return 'null';
    case UNDEFINED_LITERAL_TAG:
      return 'undefined';
    case PIPEABLE_SCOPE_WITH_PATH_TAG:
      return printRoot(token.value);
    case BOOLEAN_LITERAL_TAG:
      return String(token.value);
    // Numbers are the default because their tag may differ; see isNumberLiteral.
    default:
      return printNumber(token.value);
  }
}

/**
 * Without braces of its own, the pipes of an argument would be read as those of the outer value.
 */
const printArgument = (token: ValueToken) =>
  token.pipes.length > 0 ? printGroup(token) : printOperand(token);

const printPipe = ({ name, args }: PipeFunction) =>
  [name, ...args.map((argument) => `:${printArgument(argument)}`)].join(' ');

const printGroup = (token: ValueToken): string =>
  `{{ ${[printOperand(token), ...token.pipes.map(printPipe)].join(' | ')} }}`;

/** The text that reads back as the expression. */
export const formatAST = (expression: DqlExpression): string =>
  expression
    .map((token) => (isStringLiteral(token) && token.pipes.length === 0 ? token.value : printGroup(token)))
    .join('');
