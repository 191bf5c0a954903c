import { useNavigator } from '@framework/app-shell/router';
import type { Props } from '@platform/navigation';
import { logError } from '@src/common/log-error';

/** Gives the function that opens a screen by its path. It never rejects: a failure is logged. */
export function useOpen() {
  const navigator = useNavigator();
  return (path: string, data?: Props): Promise<void> => navigator.open(path, data).catch(logError);
}
