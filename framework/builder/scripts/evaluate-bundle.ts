import { runScript } from './run-script';
import { checkScript } from './signature';

/** Lets a script run another one that it has the text of, and gives what that exports. */
export async function evaluateBundle(bundle: string): Promise<unknown> {
  await checkScript(bundle, 'script');
  return runScript(bundle);
}
