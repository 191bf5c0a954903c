/** For what a press or a screen asks for and nobody waits for: it may fail, and need not answer. */
export async function attempt(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.warn('A screen asked for something that failed', error);
  }
}
