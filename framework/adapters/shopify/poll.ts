export const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

interface Patience {
  /** How often to read, at most. */
  tries: number;
  /** Milliseconds after a reading that has brought nothing. */
  pause: number;
  /** How many pauses there are. The last reading needs none. */
  pauses?: number;
}

/** Reads until there is something. */
export async function poll<Value>(
  read: () => Promise<Value | undefined>,
  { tries, pause, pauses = tries - 1 }: Patience,
): Promise<Value | undefined> {
  for (let count = 1; count <= tries; count += 1) {
    const value = await read();
    if (value !== undefined) return value;
    if (count <= pauses) await wait(pause);
  }
  return undefined;
}
