import { useCallback, useState } from 'react';

/** Whether a sheet is open. */
export function useHalfModal(initiallyOpen = false) {
  const [isOpen, setOpen] = useState(initiallyOpen);
  const [removed, setRemoved] = useState(false);
  const open = useCallback((hasRemoved = false) => {
    setRemoved(hasRemoved);
    setOpen(true);
  }, []);
  const close = useCallback(() => setOpen(false), []);
  /** `removed` tells what the sheet was opened for: something gone, or something new. */
  return { isOpen, open, close, removed };
}
