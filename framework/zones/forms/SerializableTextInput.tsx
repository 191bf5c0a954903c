/*
 * Connects a text input to the form around it by two routes that share the field's name: a
 * registration that carries the default and the validation, and the props from `useFieldText`. The
 * registration is built again only when the name, the default or the rules change, not with each
 * render.
 */
import { type InputView, VerbatimInput } from '@framework/components/forms/VerbatimInput';
import { numberBinding, textBinding } from '@framework/data-binding/bindings';
import type { DqlExpression } from '@framework/query-language/tokens';
import { isBound } from '@framework/query-language/tools';
import { asMember } from '@framework/zones/as-member';
import { useAnchorRef } from '@framework/zones/use-anchors';
import { useMemo } from 'react';
import type { TextInputProps } from 'react-native';
import { useFieldText } from './use-field-text';
import { useRegistration } from './use-registration';
import { toValidation } from './validation';

interface SerializableTextInputProps extends Omit<TextInputProps, 'textAlign'> {
  /** Of the field. Without one the input stands alone. */
  name?: string;
  /** Null where an editor has emptied one. */
  validationRules?: ReadonlyArray<DqlExpression | null>;
  /** How long the form waits for more to be typed. */
  debounceMilliseconds?: number;
  textAlign?: string;
}

/**
 * One array for all inputs without rules. A new one in each render would change a dependency of
 * the memo below, and so the registration too.
 */
const noRules: readonly never[] = [];
const alignments = ['left', 'right', 'center'] as const;

function BaseSerializableTextInput({
  name,
  defaultValue,
  validationRules = noRules,
  debounceMilliseconds,
  textAlign,
  ...props
}: SerializableTextInputProps) {
  const anchor = useAnchorRef<InputView>(props.nativeID);
  // Only an undefined name leaves the input unregistered. Rules that are null are dropped before
  // they are turned into a validation, and a missing default counts as an empty string.
  const field = useMemo(
    () =>
      name === undefined
        ? undefined
        : { name, defaultValue: defaultValue ?? '', ...toValidation(validationRules.filter(isBound)) },
    [name, defaultValue, validationRules],
  );
  useRegistration(field);
  return (
    <VerbatimInput
      {...props}
      {...useFieldText({ name, defaultValue, debounceMilliseconds })}
      ref={(input) => {
        // Passes the input's view to the anchor, and null when it unmounts.
        anchor.current = input;
      }}
      textAlign={alignments.find((alignment) => alignment === textAlign)}
    />
  );
}

export const SerializableTextInput = asMember(BaseSerializableTextInput, {
  maxLength: numberBinding,
  numberOfLines: numberBinding,
  defaultValue: textBinding,
  placeholder: textBinding,
  keyboardType: textBinding,
  returnKeyType: textBinding,
});
