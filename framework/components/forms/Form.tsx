import { forgiving } from '@framework/components/forgiving';
import equal from 'fast-deep-equal';
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type FormRecord, kindOf } from './field-kinds';
import type { FieldsOptions, FieldsStyleConfig } from './field-options';
import { type FieldTypes, type FormEntries, findErrors, readRecord } from './form-record';
import { SwitchField } from './SwitchField';
import { TextField } from './TextField';
import type { InputView } from './VerbatimInput';

export enum FormLabelPosition {
  Above = 0,
  Inline = 1,
}

export interface FormProps {
  fieldsTypes?: FieldTypes;
  fieldsOptions?: FieldsOptions;
  fieldsStyleConfig?: FieldsStyleConfig;
  labelPosition?: FormLabelPosition;
  /** What the fields hold at first. Another record takes the place of what was typed. */
  value?: FormEntries;
  /** Gets what the fields hold once all of them pass. */
  onSubmit?: (record: FormRecord) => void;
  style?: StyleProp<ViewStyle>;
  /** Of the view around the fields. */
  fieldsStyle?: StyleProp<ViewStyle>;
  /** Below the fields. A function draws what submits the form. */
  children?: ReactNode | ((submit: () => void) => ReactNode);
}

/** Fields one below the other, which the return key leads through. */
export const Form = forgiving(function Form({
  fieldsTypes = {},
  fieldsOptions = {},
  fieldsStyleConfig,
  labelPosition = FormLabelPosition.Above,
  value,
  onSubmit,
  style,
  fieldsStyle,
  children,
}: FormProps) {
  const [given, setGiven] = useState(value);
  const [entries, setEntries] = useState(value);
  if (!equal(value, given)) {
    setGiven(value);
    setEntries(value);
  }
  const record = readRecord(fieldsTypes, entries);
  const errors = findErrors(fieldsTypes, record, fieldsOptions);

  // Nobody has done anything wrong before the first try.
  const [isTried, setTried] = useState(false);
  const submit = () => {
    setTried(true);
    if (Object.keys(errors).length === 0) onSubmit?.(record);
  };

  const inputs = useRef<Record<string, InputView | null>>({});
  const names = Object.keys(fieldsTypes);
  const focusAfter = (name: string) =>
    names
      .slice(names.indexOf(name) + 1)
      .map((next) => inputs.current[next])
      .find(Boolean)
      ?.focus();

  return (
    <View style={style}>
      <View style={fieldsStyle}>
        {Object.entries(fieldsTypes).map(([name, type]) => {
          const kind = kindOf(type);
          const field = {
            name,
            options: fieldsOptions[name] ?? {},
            onChange: (entry: string | boolean) => setEntries((others) => ({ ...others, [name]: entry })),
          };
          if (kind.isSwitch) return <SwitchField key={name} {...field} isOn={record[name] === true} />;
          return (
            <TextField
              key={name}
              {...field}
              ref={(input) => {
                inputs.current[name] = input;
              }}
              kind={kind}
              text={String(record[name] ?? '')}
              error={isTried ? errors[name] : undefined}
              isInline={labelPosition !== FormLabelPosition.Above}
              styleConfig={fieldsStyleConfig}
              onReturn={() => focusAfter(name)}
            />
          );
        })}
      </View>
      {typeof children === 'function' ? children(submit) : children}
    </View>
  );
});
