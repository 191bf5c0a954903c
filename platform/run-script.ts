/** Runs the text of a script as one of the app's own, outside every function. Whoever calls it answers for the text. */
export function runScriptText(text: string): void {
  // biome-ignore lint/security/noGlobalEval: the one place where the app runs what it didn't bring along
  globalThis.eval(text);
}
