/** Makes a change of the bag that nobody else waits for. A failure is reported. */
export async function attemptChange(change: () => unknown): Promise<void> {
  try {
    await change();
  } catch (error) {
    console.error('The bag could not be changed', error);
  }
}
