/** Whatever runs through an expression. Contexts hold what their zones have, so nothing is known of it. */
export type DqlValue = unknown;

/**
 * Tokens are told apart by these values, not by the names of the constants, and the two differ in
 * places: PIPEABLE_SCOPE_WITH_PATH_TAG is 'MergeField' and SCOPE_WITH_PATH_TAG is 'Root'.
 */
export const STRING_LITERAL_TAG = 'StringLiteral';
export const NUMBER_LITERAL_TAG = 'NumberLiteral';
export const BOOLEAN_LITERAL_TAG = 'BooleanLiteral';
export const REG_EXP_LITERAL_TAG = 'RegExpLiteral';
export const NULL_LITERAL_TAG = 'NullLiteral';
export const UNDEFINED_LITERAL_TAG = 'UndefinedLiteral';
export const PIPEABLE_SCOPE_WITH_PATH_TAG = 'MergeField';
export const SCOPE_WITH_PATH_TAG = 'Root';
export const PATH_ELEMENT_TAG = 'PathElement';
export const PIPE_FUNCTION_TAG = 'PipeFunction';
export const INDEXED_SCOPE_TAG = 'IndexedContext';
export const TAGGED_INDEXED_SCOPE_TAG = 'TaggedIndexedContext';
export const ROOT_SCOPE_TAG = 'RootContext';
export const EXTERNAL_SCOPE_TAG = 'ExternalContext';
export const INSPECT_SCOPE_TAG = 'InspectContext';
export const MERGED_DATA_TAG = 'MergedData';
export const RESOLVED_PIPE_TOKEN_TAG = 'ResolvedPipe';

/**
 * The tag is what a switch narrows the unions below by, as the printer does.
 */
interface Token<Tag extends string> {
  readonly _tag: Tag;
}

interface Pipeable {
  /** They are applied in their order. */
  readonly pipes: readonly PipeFunction[];
}

interface Literal<Tag extends string, Value> extends Token<Tag>, Pipeable {
  readonly value: Value;
}

/**
 * A native RegExp fits this shape too, so it can be handed to makeRegExpLiteral.
 */
export interface PatternText {
  readonly source: string;
  readonly flags: string;
}

export type StringLiteral = Literal<typeof STRING_LITERAL_TAG, string>;
export type NumberLiteral = Literal<typeof NUMBER_LITERAL_TAG, number>;
export type BooleanLiteral = Literal<typeof BOOLEAN_LITERAL_TAG, boolean>;
export type RegExpLiteral = Literal<typeof REG_EXP_LITERAL_TAG, PatternText>;
/**
 * The value is the way to the data, not the data itself.
 */
export type MergeField = Literal<typeof PIPEABLE_SCOPE_WITH_PATH_TAG, Root>;
/**
 * Has no value field, so the tag must be checked before value is read from a ValueToken.
 */
export interface NullLiteral extends Token<typeof NULL_LITERAL_TAG>, Pipeable {}
export interface UndefinedLiteral extends Token<typeof UNDEFINED_LITERAL_TAG>, Pipeable {}

export type ValueToken =
  | StringLiteral
  | NumberLiteral
  | BooleanLiteral
  | RegExpLiteral
  | NullLiteral
  | UndefinedLiteral
  | MergeField;

/**
 * Plain text and groups in the order of the text. An empty text is an empty list.
 */
export type DqlExpression = readonly ValueToken[];

interface IndexedContext extends Token<typeof INDEXED_SCOPE_TAG> {
  /** How many contexts further out than the nearest. */
  readonly value: number;
}

interface TaggedIndexedContext extends Token<typeof TAGGED_INDEXED_SCOPE_TAG> {
  /**
   * The printer takes a missing index for 0.
   */
  readonly value: { readonly tag: string; readonly index?: number };
}

export type DataContext =
  | IndexedContext
  | TaggedIndexedContext
  | Token<typeof ROOT_SCOPE_TAG>
  | Token<typeof EXTERNAL_SCOPE_TAG>
  | Token<typeof INSPECT_SCOPE_TAG>;

export interface PathElement extends Token<typeof PATH_ELEMENT_TAG> {
  /**
   * List positions are names too: items[0] is "items" and then "0".
   */
  readonly name: string;
}

/** A context, and the way from there to a value. */
export interface Root extends Token<typeof SCOPE_WITH_PATH_TAG> {
  readonly dataContext: DataContext;
  /**
   * Empty if the context itself is meant, as with $this alone.
   */
  readonly paths: readonly PathElement[];
}

export interface PipeFunction extends Token<typeof PIPE_FUNCTION_TAG> {
  readonly name: string;
  /**
   * Arguments can have pipes of their own, which is how groups come to lie in each other.
   */
  readonly args: readonly ValueToken[];
}

/** What an argument has come to. */
export interface MergedData extends Token<typeof MERGED_DATA_TAG> {
  readonly value: DqlValue;
}

/**
 * A PipeFunction whose arguments have been worked out: they are values now, no longer tokens to
 * evaluate.
 */
export interface ResolvedPipeToken extends Token<typeof RESOLVED_PIPE_TOKEN_TAG> {
  readonly name: string;
  readonly args: readonly MergedData[];
}

/**
 * Literals start without pipes; addPipes makes a copy that has them.
 */
export const makeStringLiteral = (value: string): StringLiteral => ({
  _tag: STRING_LITERAL_TAG,
  value,
  pipes: [],
});
export const makeNumberLiteral = (value: number): NumberLiteral => ({
  _tag: NUMBER_LITERAL_TAG,
  value,
  pipes: [],
});
export const makeBooleanLiteral = (value: boolean): BooleanLiteral => ({
  _tag: BOOLEAN_LITERAL_TAG,
  value,
  pipes: [],
});
/**
 * Copies the two texts out of what it gets, so the token is a plain object even when a RegExp
 * comes in.
 */
export const makeRegExpLiteral = ({ source, flags }: PatternText): RegExpLiteral => ({
  _tag: REG_EXP_LITERAL_TAG,
  value: { source, flags },
  pipes: [],
});
export const makeNullLiteral = (): NullLiteral => ({ _tag: NULL_LITERAL_TAG, pipes: [] });
export const makeUndefinedLiteral = (): UndefinedLiteral => ({ _tag: UNDEFINED_LITERAL_TAG, pipes: [] });
export const makeMergeField = (value: Root): MergeField => ({
  _tag: PIPEABLE_SCOPE_WITH_PATH_TAG,
  value,
  pipes: [],
});

export const makeMergedData = (value: DqlValue): MergedData => ({ _tag: MERGED_DATA_TAG, value });
/**
 * Takes the pipe first and the worked-out arguments later. Of the pipe just the name is kept.
 */
export const resolvePipeToken =
  ({ name }: PipeFunction) =>
  (args: readonly MergedData[]): ResolvedPipeToken => ({ _tag: RESOLVED_PIPE_TOKEN_TAG, name, args });

/**
 * 0 is the nearest context, 1 the one around it. The number isn't checked.
 */
export const makeParentScope = (value: number): DataContext => ({ _tag: INDEXED_SCOPE_TAG, value });
export const makeThisScope = (): DataContext => makeParentScope(0);
export const makeRootScope = (): DataContext => ({ _tag: ROOT_SCOPE_TAG });
export const makeExternalScope = (): DataContext => ({ _tag: EXTERNAL_SCOPE_TAG });
export const makeInspectScope = (): DataContext => ({ _tag: INSPECT_SCOPE_TAG });
export const makeTaggedIndexedScope = (tag: string, index: number): DataContext => ({
  _tag: TAGGED_INDEXED_SCOPE_TAG,
  value: { index, tag },
});

export const makePathElement = (name: string): PathElement => ({ _tag: PATH_ELEMENT_TAG, name });
/**
 * The default applies when the argument is left out or undefined, which the tests rely on.
 */
export const makeEmptyRootToken = (dataContext = makeThisScope()): Root => ({
  _tag: SCOPE_WITH_PATH_TAG,
  dataContext,
  paths: [],
});
export const makePipeToken = (name: string, args: readonly ValueToken[]): PipeFunction => ({
  _tag: PIPE_FUNCTION_TAG,
  name,
  args,
});

/**
 * Gives a new root with the paths at the end. The old one stays as it is, so it can be extended in
 * several ways.
 */
export const addPathToRoot =
  (root: Root) =>
  (paths: readonly PathElement[]): Root => ({ ...root, paths: [...root.paths, ...paths] });
export const addPath =
  (name: string) =>
  (root: Root): Root =>
    addPathToRoot(root)([makePathElement(name)]);
/**
 * The new pipes come after those already there and are thus applied later. The token passed in
 * isn't changed.
 */
export const addPipes = <Value extends ValueToken>(token: Value, pipes: readonly PipeFunction[]): Value => ({
  ...token,
  pipes: [...token.pipes, ...pipes],
});

/**
 * Null and undefined give false instead of throwing. Nothing but the tag is looked at, so the
 * other fields are taken on faith.
 */
const hasTag =
  <Tagged extends Token<string>>(tag: Tagged['_tag']) =>
  (value: unknown): value is Tagged =>
    (value as Tagged | null | undefined)?._tag === tag;

export const isStringLiteral = hasTag<StringLiteral>(STRING_LITERAL_TAG);
/** The builder's service may write another tag for numbers. */
export const isNumberLiteral = (value: unknown): value is NumberLiteral => {
  // Goes by the numeric value instead of the tag. An indexed context has a numeric value as well,
  // but no pipes, and asking for them keeps it out.
  const token = value as Partial<NumberLiteral> | null | undefined;
  return typeof token?.value === 'number' && token.pipes !== undefined;
};
export const isBooleanLiteral = hasTag<BooleanLiteral>(BOOLEAN_LITERAL_TAG);
export const isRegExpLiteral = hasTag<RegExpLiteral>(REG_EXP_LITERAL_TAG);
export const isNullLiteral = hasTag<NullLiteral>(NULL_LITERAL_TAG);
export const isUndefinedLiteral = hasTag<UndefinedLiteral>(UNDEFINED_LITERAL_TAG);
export const isMergeFieldLiteral = hasTag<MergeField>(PIPEABLE_SCOPE_WITH_PATH_TAG);
/**
 * Is true for the Root inside a merge field, not for the merge field itself, which has a tag of
 * its own.
 */
export const isScopeWithPath = hasTag<Root>(SCOPE_WITH_PATH_TAG);
export const isPathElement = hasTag<PathElement>(PATH_ELEMENT_TAG);
export const isPipeFunction = hasTag<PipeFunction>(PIPE_FUNCTION_TAG);
export const isMergedData = hasTag<MergedData>(MERGED_DATA_TAG);
