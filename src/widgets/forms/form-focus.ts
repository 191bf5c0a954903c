import { type ComponentRef, createRef, type RefObject, useState } from 'react';
import type { TextInput } from 'react-native';

export type FocusableInput = ComponentRef<typeof TextInput>;

export interface FormInput {
  id: string;
  ref: RefObject<FocusableInput | null>;
}

/** The text inputs of a form by name, in the order in which the keyboard leads through them. */
export const useFormInputs = (...ids: string[]): readonly FormInput[] =>
  useState(() => ids.map((id) => ({ id, ref: createRef<FocusableInput>() })))[0];

export const getRefById = (inputs: readonly FormInput[], id: string) =>
  inputs.find((input) => input.id === id)?.ref;

/** A handler that moves the focus to the input after the one with the id, or to the one before it. */
export const focusRef =
  (inputs: readonly FormInput[], id: string, direction: 'next' | 'prev' = 'next') =>
  () => {
    const position = inputs.findIndex((input) => input.id === id);
    inputs[position + (direction === 'next' ? 1 : -1)]?.ref.current?.focus();
  };
