/*
 * Draws one typed field: its label, the input and, when there is one, the error below. It judges
 * nothing itself; the text and the error come from the owner, and each keystroke goes back through
 * onChange. The same error reaches the eye by colour and text, and a screen reader through
 * describeField and useAnnouncement.
 */
import { border, grays, palette, types } from '@framework/components/theme';
import { toldSize } from '@framework/components/told-size';
import { useAnnouncement } from '@framework/components/use-announcement';
import { useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { describeField } from './describe-field';
import type { FieldKind } from './field-kinds';
import type { FieldOptions, FieldsStyleConfig } from './field-options';
import { VerbatimInput, type VerbatimInputProps } from './VerbatimInput';

interface TextFieldProps extends Pick<VerbatimInputProps, 'ref'> {
  name: string;
  kind: FieldKind;
  /**
   * What is left of these after label, error and styles goes to the input after the defaults, so
   * an onSubmitEditing given here takes the place of onReturn. The ref, text, change handler and
   * box style come later still and can't be replaced.
   */
  options: FieldOptions;
  text: string;
  /** Marks the field, even when it says nothing. */
  error?: string;
  /** The label stands beside the box. */
  isInline: boolean;
  /**
   * The two textbox styles don't add up: a marked field gets `error` without `normal`.
   */
  styleConfig?: FieldsStyleConfig;
  onChange: (text: string) => void;
  /** Called by the return key, which leaves the focus where it is. */
  onReturn: () => void;
}

/**
 * The error among the options is taken out and left unused, for it is there even while the field
 * passes. Only the `error` prop says that the field is marked now.
 */
export function TextField({
  ref,
  name,
  kind,
  options: { label, error: _, containerStyle, labelStyle, ...input },
  text,
  error,
  isInline,
  styleConfig: { textbox, errorBlock } = {},
  onChange,
  onReturn,
}: TextFieldProps) {
  // Lets the input point to its error line. A generated id stays unique even when two forms have
  // fields of the same name.
  const errorId = useId();
  useAnnouncement(error);
  // Compared with undefined because an empty text counts as an error too: it colours the box but
  // brings no line below.
  const isWrong = error !== undefined;
  return (
    <View style={[styles.field, isInline && styles.inline, containerStyle]}>
      {label && <Text style={[styles.label, isInline && styles.labelBeside, labelStyle]}>{label}</Text>}
      <View style={isInline && styles.rest}>
        <VerbatimInput
          {...describeField({
            label: label ?? input.placeholder ?? name,
            required: kind.passes !== undefined,
            error,
            errorId,
          })}
          secureTextEntry={kind.isMasked}
          // Paler than what was typed.
          placeholderTextColor="#757575"
          blurOnSubmit={false}
          onSubmitEditing={onReturn}
          {...input}
          ref={ref}
          value={text}
          onChangeText={onChange}
          style={[
            styles.box,
            input.multiline && styles.high,
            toldSize(isWrong ? [styles.wrongBox, textbox?.error] : textbox?.normal),
          ]}
        />
        {error && (
          <Text id={errorId} role="alert" style={[styles.error, errorBlock]}>
            {error}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 20 },
  inline: { flexDirection: 'row', alignItems: 'baseline' },
  label: { ...types.small, marginBottom: 6 },
  labelBeside: { width: '30%', marginBottom: 0, paddingRight: 10 },
  rest: { flex: 1 },
  box: {
    minHeight: 38,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: grays.five,
    borderRadius: border.radius,
    backgroundColor: palette.background,
    color: palette.onBackground,
    fontSize: 14,
  },
  high: { minHeight: 110, textAlignVertical: 'top' },
  wrongBox: { borderColor: palette.error },
  error: { ...types.caption, marginTop: 4, color: palette.error },
});
