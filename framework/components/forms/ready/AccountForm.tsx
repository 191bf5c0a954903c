import { Button } from '@framework/components/buttons/Button';
import { Form, type FormProps } from '@framework/components/forms/Form';
import type { FieldType } from '@framework/components/forms/field-kinds';
import { type FieldOptions, literal } from '@framework/components/forms/field-options';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What the owner of a form for an account may set. */
export type AccountFormProps = Pick<FormProps, 'value' | 'onSubmit' | 'fieldsOptions' | 'fieldsStyleConfig'>;

export type AccountFields = Readonly<Record<string, FieldOptions & { type: FieldType }>>;

interface Props extends AccountFormProps, Pick<FormProps, 'labelPosition' | 'style'> {
  name: string;
  fields: AccountFields;
  submitText: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
}

/** Options that are given for a field take the place of all its own. */
function settle({ fields, fieldsOptions, fieldsStyleConfig, labelPosition, value }: Props) {
  const entries = Object.entries(fields);
  return {
    fieldsTypes: Object.fromEntries(entries.map(([name, { type }]) => [name, type])),
    fieldsOptions: {
      ...Object.fromEntries(
        entries.map(([name, { type: _, ...options }]) => [name, { ...literal, ...options }]),
      ),
      ...fieldsOptions,
    },
    fieldsStyleConfig,
    labelPosition,
    value,
  };
}

/** A form with a button below. All but the button is settled when the form is first shown. */
export function AccountForm(props: Props) {
  useDeprecationNotice(props.name);
  const [form] = useState(() => settle(props));
  return (
    <Form {...form} style={props.style} onSubmit={props.onSubmit}>
      {(submit) => <Button title={props.submitText} style={props.submitButtonStyle} onPress={submit} />}
    </Form>
  );
}
