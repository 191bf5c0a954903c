import type { RefObject } from 'react';

export interface FormInput {
  id: string;
  ref: RefObject<{ focus: () => void } | null>;
}

export const getRefById = (inputs: readonly FormInput[], id: string) =>
  inputs.find((input) => input.id === id)?.ref;

/** A handler that moves the focus to the input after the one with the id, or to the one before it. */
export const focusRef =
  (inputs: readonly FormInput[], id: string, direction: 'next' | 'prev' = 'next') =>
  () => {
    const position = inputs.findIndex((input) => input.id === id);
    inputs[position + (direction === 'next' ? 1 : -1)]?.ref.current?.focus();
  };
