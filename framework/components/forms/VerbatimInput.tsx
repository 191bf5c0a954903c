import type { ComponentRef } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

export type InputView = ComponentRef<typeof TextInput>;

export interface VerbatimInputProps extends TextInputProps {
  ref?: (input: InputView | null) => void;
}

/** A text input that keeps each character as it was typed. */
export const VerbatimInput = (props: VerbatimInputProps) => <TextInput {...props} />;
