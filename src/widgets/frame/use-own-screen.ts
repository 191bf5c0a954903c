import { useActivatedRoute, useNavigator } from '@framework/app-shell/router';
import { currentScreen, isShown, pop } from '@platform/navigation';
import { useOpen } from './use-open';

/** The screen around the caller, for work that takes a while: the shopper may have left it by then. */
export function useOwnScreen() {
  const { id } = useActivatedRoute();
  const navigator = useNavigator();
  const open = useOpen();
  const isOpen = () => isShown(id);
  /** Closes no other screen in its place. */
  const close = async () => {
    if (isOpen()) await pop(id);
  };
  return {
    isOpen,
    /** Whether the shopper is on another one by now. What was opened past the router isn't known by an id. */
    isLeft: () => id !== '' && currentScreen() !== id,
    close,
    /** Closes it in favour of the screen with this path, which is opened unless it lies below. */
    closeTo: async (path: string) => {
      const isInView = currentScreen() === id;
      // It is gone at once, and what lay below is only seen when it stays.
      const closing = close();
      if (isInView && navigator.location.pathname !== `/${path}`) await open(path);
      await closing;
    },
  };
}
