/** For what nobody waits for: it may fail, and need not answer. */
export async function attempt(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.warn('Something that nobody waits for has failed', error);
  }
}
