import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { type Ref, useId, useRef, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { FieldButton, type FieldButtonProps } from './FieldButton';
import { FieldFrame, type FieldFrameProps, fieldText } from './FieldFrame';
import { FieldIcon, type FieldIconProps } from './FieldIcon';
import { type FocusableInput, type FormInput, focusRef, getRefById } from './form-focus';
import { KeyboardAccessory } from './KeyboardAccessory';
import { formatPostalCode } from './postal-codes';

interface FormTextInputProps
  extends FieldFrameProps,
    FieldIconProps,
    FieldButtonProps,
    Omit<TextInputProps, 'onFocus' | 'onBlur' | 'style'> {
  ref?: Ref<FocusableInput>;
  /** The text of "postalCode" is parted while it is typed. */
  formFieldName: string;
  setFormikField?: (name: string, value: string, shouldValidate?: boolean) => unknown;
  setFormikFieldTouched?: (name: string, isTouched: boolean) => unknown;
  /** When it is false, the error hides while the shopper types, until they leave the field. */
  formikValidateOnChange?: boolean;
  /** Leaving the field marks it as touched. */
  formikValidateOnBlur?: boolean;
  /** What is typed goes to `onChangeText` alone, past the form. */
  overwriteHandleChange?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Looks as if the shopper were in it. */
  active?: boolean;
  /** All text inputs of the form: the keyboard leads from one to the other. */
  inputs?: readonly FormInput[];
  /** While there is something in the field, a press on its icon empties it. Needs `inputs`. */
  isClearable?: boolean;
  /** Gets what was typed. */
  innerButtonPress?: (text: string) => void;
  /** Called by the inner button, too. */
  submitForm?: () => Promise<unknown>;
  /** Of the box around the field. */
  textInputContainerStyles?: StyleProp<ViewStyle>;
  textInputErrorStyles?: StyleProp<ViewStyle>;
  textInputStyles?: StyleProp<TextStyle>;
}

/** A text field of a form. Its pieces take from the props what they know. */
export function FormTextInput({ ref, inputs, isClearable = false, ...props }: FormTextInputProps) {
  const { formFieldName, setFormikField, setFormikFieldTouched, formikValidateOnChange } = props;
  const [isFocused, setFocused] = useState(false);
  const typed = useRef(props.defaultValue ?? '');
  const accessoryId = useId();

  const change = (text: string) => {
    if (props.overwriteHandleChange) return props.onChangeText?.(text);
    typed.current = formFieldName === 'postalCode' ? formatPostalCode(text) : text;
    setFormikField?.(formFieldName, typed.current, formikValidateOnChange);
    if (formikValidateOnChange === false && props.touched) setFormikFieldTouched?.(formFieldName, false);
  };
  const focus = () => {
    setFocused(true);
    props.onFocus?.();
  };
  const leave = () => {
    setFocused(false);
    if (props.formikValidateOnBlur) setFormikFieldTouched?.(formFieldName, true);
    props.onBlur?.();
  };
  const clearButton = {
    iconUrl: assetsImages.remove,
    iconLabel: `${TLi18n.string(keys.button.clear)}: ${props.title}`,
    iconPress: () => {
      change('');
      getRefById(inputs ?? [], formFieldName)?.current?.focus();
    },
  };
  const pressInnerButton = () => {
    props.innerButtonPress?.(typed.current);
    props.submitForm?.().catch(logError);
  };

  return (
    <FieldFrame
      {...props}
      isActive={isFocused || props.active === true}
      boxStyle={props.textInputContainerStyles}
      boxErrorStyle={props.textInputErrorStyles}
    >
      {(description) => (
        <>
          <TextInput
            {...description}
            // Paler than what was typed.
            placeholderTextColor="#757575"
            inputAccessoryViewID={accessoryId}
            onSubmitEditing={inputs && focusRef(inputs, formFieldName)}
            {...props}
            ref={ref ?? (inputs && getRefById(inputs, formFieldName))}
            style={[fieldText, styles.input, props.textInputStyles]}
            onChangeText={change}
            onFocus={focus}
            onBlur={leave}
          />
          <FieldIcon {...props} {...(isClearable && props.value && clearButton)} />
          <FieldButton
            {...props}
            // A password that is wrong can still be looked at.
            disabled={Boolean(props.errorsMessage) && props.secureTextEntry === undefined}
            onPress={pressInnerButton}
          />
          {inputs && (
            <KeyboardAccessory
              id={accessoryId}
              onLeftArrowPress={focusRef(inputs, formFieldName, 'prev')}
              isLeftArrowDisabled={inputs[0]?.id === formFieldName}
              // Behind the only field comes the end.
              onRightArrowPress={inputs.length > 1 ? focusRef(inputs, formFieldName) : Keyboard.dismiss}
              isRightArrowDisabled={inputs.length > 1 && inputs.at(-1)?.id === formFieldName}
            />
          )}
        </>
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  // A browser would draw a frame of its own, and would keep the field as wide as twenty letters.
  input: { flex: 1, minWidth: 0, outlineStyle: 'solid', outlineWidth: 0 },
});
