/** Answers in tests as the script engine of phones does where Node has more, so that they notice who relies on it. */

/** What all typed arrays inherit from. */
const typedArray: { from(source: unknown, ...mapping: unknown[]): unknown } =
  Object.getPrototypeOf(Int32Array);
const { from } = typedArray;

// It reads what has a length. Of sets and other iterables it makes empty arrays.
typedArray.from = function (source, ...mapping) {
  return from.call(this, 'length' in Object(source) ? source : [], ...mapping);
};

const hasInIntl = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

for (const name of Object.getOwnPropertyNames(Intl)) {
  if (!hasInIntl.includes(name)) Reflect.deleteProperty(Intl, name);
}
