/** A value that follows the data of a page: as the service sends it, and as editors read it. */
export interface Expression {
  token: { _tag: string; pipes: object[]; value?: unknown };
  text: string;
}

type Argument = Expression | string | number | boolean | null;

/** A pipe with its arguments. */
type Call = [name: string, ...args: Argument[]];

const literal = (_tag: string, text: string, value?: unknown): Expression => ({
  token: { _tag, pipes: [], value },
  text,
});

export const pattern = (source: string, flags = ''): Expression =>
  literal('RegExpLiteral', `/${source}/${flags}`, { source, flags });

function toExpression(argument: Argument): Expression {
  if (argument === null) return literal('NullLiteral', 'null');
  if (typeof argument === 'string') return literal('StringLiteral', `"${argument}"`, argument);
  if (typeof argument === 'number') return literal('NumberLiteral', String(argument), argument);
  if (typeof argument === 'boolean') return literal('BooleanLiteral', String(argument), argument);
  return argument;
}

function toScope(text: string): object {
  const [, parent, tag] = /^\$parent\[(\d+)\]|^\$\((\w+)\)/.exec(text) ?? [];
  if (tag) return { _tag: 'TaggedIndexedContext', value: { tag, index: 0 } };
  return { _tag: 'IndexedContext', value: Number(parent ?? 0) };
}

/** A field by its path, such as "query.name" or "$parent[1].title". */
export function field(text: string): Expression {
  const names = text.replace(/^\$(this|parent\[\d+\]|\(\w+\))/, '').match(/\w+/g) ?? [];
  const paths = names.map((name) => ({ _tag: 'PathElement', name }));
  return literal('MergeField', text, { _tag: 'Root', dataContext: toScope(text), paths });
}

const inGroup = ({ text }: Expression) => `{{ ${text} }}`;

const asArgument = (expression: Expression) =>
  expression.token.pipes.length > 0 ? inGroup(expression) : expression.text;

/** The input after all pipes. */
export const piped = (input: Argument, ...calls: Call[]): Expression =>
  calls.reduce(({ token, text }, [name, ...given]) => {
    const args = given.map(toExpression);
    const pipe = { _tag: 'PipeFunction', name, args: args.map((arg) => arg.token) };
    return {
      token: { ...token, pipes: [...token.pipes, pipe] },
      text: `${text} | ${[name, ...args.map((arg) => `:${asArgument(arg)}`)].join(' ')}`,
    };
  }, toExpression(input));

/** Plain texts and values as one. */
export const mixed = (...parts: Array<Expression | string>) => parts.map((part) => toExpression(part).token);

/** How editors write the value into a text. */
export const textOf = inGroup;
