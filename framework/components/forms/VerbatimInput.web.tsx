import { elementRef } from '@framework/components/element-ref';
import type { SamePort } from '@platform/port';
import { TextInput } from 'react-native';
import type { VerbatimInputProps } from './VerbatimInput';

export type Port = SamePort<typeof import('./VerbatimInput'), typeof import('./VerbatimInput.web')>;

const borrowKeyboard = elementRef((input) => input.setAttribute('inputmode', 'email'));

/** A browser's own input for addresses takes the blanks around them away. Only its keyboard is wanted. */
export function VerbatimInput({ keyboardType, ref, ...props }: VerbatimInputProps) {
  if (keyboardType !== 'email-address') return <TextInput {...props} ref={ref} keyboardType={keyboardType} />;
  return (
    <TextInput
      {...props}
      ref={(input) => {
        borrowKeyboard?.(input);
        ref?.(input);
      }}
    />
  );
}
