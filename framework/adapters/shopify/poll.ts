export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Reads a number of times at most, with a pause in between, until there is something. */
export async function poll<Value>(
  read: () => Promise<Value | undefined>,
  { tries, pause }: { tries: number; pause: number },
): Promise<Value | undefined> {
  for (let left = tries; left > 0; left -= 1) {
    const value = await read();
    if (value !== undefined) return value;
    if (left > 1) await wait(pause);
  }
  return undefined;
}
