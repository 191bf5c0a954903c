const isRecord = (value: object) => {
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === null;
};

/** Whether a text of it would say everything: there is no function, amount or date in it, and no circle. */
export function isPlain(value: unknown, holders: readonly object[] = []): boolean {
  if (typeof value !== 'object' || value === null)
    return !['function', 'symbol', 'bigint'].includes(typeof value);
  if (holders.includes(value) || !(Array.isArray(value) || isRecord(value))) return false;
  return Object.values(value).every((part) => isPlain(part, [...holders, value]));
}
