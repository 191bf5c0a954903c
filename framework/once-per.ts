/** Gives the same value for the same object: a new one would look like a change to those who show it. */
export function oncePer<Key extends object, Value>(create: (key: Key) => Value): (key: Key) => Value {
  const known = new WeakMap<Key, { value: Value }>();
  return (key) => {
    const held = known.get(key) ?? { value: create(key) };
    known.set(key, held);
    return held.value;
  };
}
