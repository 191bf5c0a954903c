import type { TextInputProps } from 'react-native';

/** Of a text field: on phones the return key also puts the keyboard away. */
export const returnKey: Pick<TextInputProps, 'blurOnSubmit'> = {};
