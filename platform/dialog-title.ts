import { createContext, type Dispatch, type SetStateAction, use, useId, useLayoutEffect } from 'react';

/** Given by a dialog to what is in it, to learn the id of its title. */
export const DialogTitleContext = createContext<Dispatch<SetStateAction<string | undefined>>>(() => {});

/** The id for a heading. A screen reader announces a dialog by the first one in it. */
export function useDialogTitle(): string {
  const id = useId();
  const setTitle = use(DialogTitleContext);
  useLayoutEffect(() => {
    setTitle((title) => title ?? id);
    return () => setTitle((title) => (title === id ? undefined : title));
  }, [setTitle, id]);
  return id;
}
