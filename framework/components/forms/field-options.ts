import { mergeProps } from '@framework/components/apply-defaults';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

export interface FieldOptions
  extends Omit<TextInputProps, 'value' | 'defaultValue' | 'onChange' | 'onChangeText' | 'style'> {
  label?: string;
  /** Shown below the field while it doesn't pass. */
  error?: string;
  /** Of label and field together. */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** For what is no sentence: the keyboard changes nothing of it. */
export const literal: FieldOptions = { autoCapitalize: 'none', autoCorrect: false, returnKeyType: 'next' };

export type FieldsOptions = Readonly<Record<string, FieldOptions | undefined>>;

/** Lays the given options of a field over its others, instead of in their place. */
export const mergeOptions = (defaults: FieldsOptions, given?: FieldsOptions | null): FieldsOptions => ({
  ...defaults,
  ...Object.fromEntries(
    Object.entries(given ?? {}).map(([name, options]) => [name, mergeProps(defaults[name], options ?? {})]),
  ),
});

export interface FieldsStyleConfig {
  /** Of the text boxes. */
  textbox?: { normal?: StyleProp<TextStyle>; error?: StyleProp<TextStyle> };
  errorBlock?: StyleProp<TextStyle>;
}
