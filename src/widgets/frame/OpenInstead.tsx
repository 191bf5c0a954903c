import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { useEffect } from 'react';

/** Stands for a screen that was opened without what it needs, and leads to the one that knows it. */
export function OpenInstead({ path }: { path: string }) {
  const navigator = useNavigator();
  useEffect(() => {
    navigator.replace(path).catch(logError);
  }, [navigator, path]);
  return null;
}
