import { fail, type Result } from '@framework/cellary/result';

/** What throws fails: nothing in an expression stops more than the expression. */
export function attempt<Value>(run: () => Result<Value, string>): Result<Value, string> {
  try {
    return run();
  } catch (error) {
    return fail(error instanceof Error ? error.message : String(error));
  }
}
