import type { ReactNode } from 'react';

export interface FormProps {
  /**
   * Called by Enter in the last text field, where nothing happens without it. It may promise when the fields show what is
   * wrong with them.
   */
  onSubmit?: () => unknown;
  children: ReactNode;
}

/** The fields that are sent together. On a phone, each of them says by itself what the return key does. */
export const Form = ({ children }: FormProps) => children;
