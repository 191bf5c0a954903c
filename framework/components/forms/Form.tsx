import { forgiving } from '@framework/components/forgiving';
import { useHandle } from '@framework/components/use-handle';
import { type ReactNode, type Ref, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type FormRecord, kindOf } from './field-kinds';
import type { FieldsOptions, FieldsStyleConfig } from './field-options';
import { type FieldTypes, type FormEntries, findErrors, readRecord } from './form-record';
import { SwitchField } from './SwitchField';
import { TextField } from './TextField';
import { useEntries } from './use-entries';
import type { InputView } from './VerbatimInput';

export enum FormLabelPosition {
  Above = 0,
  Inline = 1,
}

/** What the owner of a form can do with it. */
export interface FormHandle {
  /** Marks the fields that don't pass. If there are none, it gives what they hold. */
  getValue: () => FormRecord | undefined;
  /** Marks them as well. */
  validate: () => { isValid: () => boolean };
  getComponent: (name: string) => {
    focus: () => void;
    /** Takes the mark away, until the next try. */
    setState: (state: { hasError: false }) => void;
  };
}

export interface FormProps {
  ref?: Ref<FormHandle>;
  fieldsTypes?: FieldTypes;
  fieldsOptions?: FieldsOptions;
  fieldsStyleConfig?: FieldsStyleConfig;
  labelPosition?: FormLabelPosition;
  /** What the fields hold at first. Another record than `onChange` gave takes the place of what was typed. */
  value?: FormEntries;
  /** Gets what the fields hold after each change, whether they pass or not. */
  onChange?: (record: FormRecord) => void;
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
  ref,
  fieldsTypes = {},
  fieldsOptions = {},
  fieldsStyleConfig,
  labelPosition = FormLabelPosition.Above,
  value,
  onChange,
  onSubmit,
  style,
  fieldsStyle,
  children,
}: FormProps) {
  const { entries, read, change } = useEntries(fieldsTypes, value, onChange);
  const names = Object.keys(fieldsTypes);
  const record = readRecord(fieldsTypes, entries);
  const errors = findErrors(fieldsTypes, record, fieldsOptions);

  // Nobody has done anything wrong before the first try.
  const [marked, setMarked] = useState<readonly string[]>([]);
  const getValue = () => {
    setMarked(names);
    const typed = read();
    const isValid = Object.keys(findErrors(fieldsTypes, typed, fieldsOptions)).length === 0;
    return isValid ? typed : undefined;
  };
  const submit = () => {
    const valid = getValue();
    if (valid) onSubmit?.(valid);
  };

  const inputs = useRef<Record<string, InputView | null>>({});
  const focusAfter = (name: string) =>
    names
      .slice(names.indexOf(name) + 1)
      .map((next) => inputs.current[next])
      .find(Boolean)
      ?.focus();

  useHandle(ref, {
    getValue,
    validate: () => {
      const valid = getValue();
      return { isValid: () => valid !== undefined };
    },
    getComponent: (name) => ({
      focus: () => inputs.current[name]?.focus(),
      setState: () => setMarked((others) => others.filter((other) => other !== name)),
    }),
  });

  return (
    <View style={style}>
      <View style={fieldsStyle}>
        {Object.entries(fieldsTypes).map(([name, type]) => {
          const kind = kindOf(type);
          const field = {
            name,
            options: fieldsOptions[name] ?? {},
            onChange: (entry: string | boolean) => change(name, entry),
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
              error={marked.includes(name) ? errors[name] : undefined}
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
}, 'children');
