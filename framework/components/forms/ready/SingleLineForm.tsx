/*
 * Lays out a Form and a SubmitCaption side by side, or one below the other if the labels stand
 * above their fields. EmailForm and PromoForm build on it. Kinds, options, field styles and label
 * position stay as first given, while the caption, the styles around it and the remaining props
 * follow the owner.
 */
import { Form, FormLabelPosition, type FormProps } from '@framework/components/forms/Form';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { SubmitCaption } from './SubmitCaption';

export interface SingleLineFormProps extends Omit<FormProps, 'fieldsStyle' | 'children'> {
  submitText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
  submitTextStyle?: StyleProp<TextStyle>;
}

/** A field, or a few, with what submits them in the same line. Its fields are settled when it is first shown. */
export const SingleLineForm = memo(function SingleLineForm({
  fieldsTypes,
  fieldsOptions,
  fieldsStyleConfig,
  labelPosition = FormLabelPosition.Inline,
  submitText = 'Submit',
  submitButtonStyle,
  submitTextStyle,
  style,
  ...form
}: SingleLineFormProps) {
  useDeprecationNotice('SingleLineForm');
  // The setter is left out on purpose of keeping the first values: owners may build these objects
  // anew at each drawing without changing the fields. Other fields need another `key`.
  const [fields] = useState({ fieldsTypes, fieldsOptions, fieldsStyleConfig, labelPosition });
  // Asks the kept position, not the prop, so that the layout always fits the labels that are
  // shown.
  const isBelow = fields.labelPosition === FormLabelPosition.Above;
  return (
    <Form
      {...form}
      {...fields}
      style={[!isBelow && styles.line, style]}
      fieldsStyle={!isBelow && styles.fields}
    >
      {(submit) => (
        <SubmitCaption
          title={submitText}
          style={[styles.submit, isBelow && styles.below, submitButtonStyle]}
          textStyle={submitTextStyle}
          onPress={submit}
        />
      )}
    </Form>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  fields: { flex: 1 },
  submit: { width: 100, height: 38 },
  below: { marginLeft: 10, marginTop: -12 },
});
