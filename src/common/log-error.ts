/**
 * The app's one error logger: rejection handler of promise chains, last call of catch blocks.
 * It writes to the ordinary log, because React Native covers the screen with console.error in development.
 */
export function logError(error: unknown): void {
  console.log(error);
}
