import { useActivatedRoute } from '@framework/app-shell/router';
import { isShown, pop } from '@platform/navigation';

/** The screen around the caller, for work that takes a while: the shopper may have left it by then. */
export function useOwnScreen() {
  const { id } = useActivatedRoute();
  const isOpen = () => isShown(id);
  return {
    isOpen,
    /** Closes no other screen in its place. */
    close: async () => {
      if (isOpen()) await pop(id);
    },
  };
}
