/*
 * Describes at run time what a value must be: a test paired with the name that failures show. The
 * simple types test a value directly, while oneOf, listOf, recordOf and dictionaryOf build theirs
 * from other types and join in their tests. Lists and records also give out the types of their
 * parts.
 */
import Decimal from 'decimal.js';
import { Pattern } from './pattern';
import { isPlainRecord } from './values';

/** What a value must be, with the name that failures give it. */
export interface RuntimeType<Value = unknown> {
  readonly name: string;
  readonly test: (value: unknown) => value is Value;
}

/**
 * The cast ties the test to Value unchecked: the compiler doesn't notice a test that accepts
 * something else.
 */
const type = <Value>(name: string, test: (value: unknown) => boolean): RuntimeType<Value> => ({
  name,
  test: test as RuntimeType<Value>['test'],
});

export const anyType = type<unknown>('unknown', () => true);
export const nothingType = type<undefined>('undefined', (value) => value === undefined);
export const textType = type<string>('string', (value) => typeof value === 'string');
/** NaN is one. */
export const numberType = type<number>('number', (value) => typeof value === 'number');
export const booleanType = type<boolean>('boolean', (value) => typeof value === 'boolean');
/**
 * An invalid date passes as well, being a Date object.
 */
export const dateType = type<Date>('Date', (value) => value instanceof Date);
/**
 * Failures say RegExp, but the test asks for a Pattern.
 */
export const patternType = type<Pattern>('RegExp', (value) => value instanceof Pattern);
export const decimalType = type<Decimal>('Decimal', (value) => value instanceof Decimal);

/**
 * Both ends belong to the range. NaN fails the comparisons, and "5" is refused for its type.
 */
export const numberWithin = (least: number, most: number) =>
  type<number>(
    `number from ${least} to ${most}`,
    (value) => Number(value) >= least && Number(value) <= most && numberType.test(value),
  );

/**
 * The name lists the choices, as in "string | Array".
 */
export const oneOf = <Values extends readonly unknown[]>(
  ...types: { [Index in keyof Values]: RuntimeType<Values[Index]> }
) =>
  type<Values[number]>(types.map(({ name }) => name).join(' | '), (value) =>
    types.some(({ test }) => test(value)),
  );

export interface ListType<Value> extends RuntimeType<Value[]> {
  readonly element: RuntimeType<Value>;
}

/**
 * An empty array passes whatever the element type is.
 */
export const listOf = <Value>(element: RuntimeType<Value>): ListType<Value> => ({
  ...type<Value[]>('Array', (value) => Array.isArray(value) && value.every(element.test)),
  element,
});

export interface RecordType<Value> extends RuntimeType<Value> {
  /** The type of the entry of that name, if there may be one. */
  readonly entry: (name: string) => RuntimeType | undefined;
}

export const recordOf = <Fields extends object>(
  fields: {
    /**
     * A missing entry is tested as undefined, so an optional one needs a type that accepts that.
     * Entries not listed here don't matter.
     */
    [Name in keyof Fields]: RuntimeType<Fields[Name]>;
  },
): RecordType<Fields> => {
  const entries = new Map(Object.entries<RuntimeType>(fields));
  return {
    ...type<Fields>(
      'record',
      (value) => isPlainRecord(value) && [...entries].every(([name, entry]) => entry.test(value[name])),
    ),
    entry: (name) => entries.get(name),
  };
};

export const dictionaryOf = <Value>(value: RuntimeType<Value>): RecordType<Record<string, Value>> => ({
  ...type<Record<string, Value>>(
    'dictionary',
    (record) => isPlainRecord(record) && Object.values(record).every(value.test),
  ),
  // The name makes no difference, so there is a type for any entry.
  entry: () => value,
});
