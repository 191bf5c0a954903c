export const isListOf =
  <Entry>(isEntry: (value: unknown) => value is Entry) =>
  (value: unknown): value is Entry[] =>
    Array.isArray(value) && value.every(isEntry);

/** Reads what was kept as JSON. What can't be read, or has another shape than it was written in, counts as absent. */
export function parseAs<Value>(
  isValue: (value: unknown) => value is Value,
  text: string | undefined,
): Value | undefined {
  try {
    const value: unknown = text && JSON.parse(text);
    return isValue(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
