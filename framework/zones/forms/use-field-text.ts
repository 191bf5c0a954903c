/*
 * Turns a field's name and default into the properties of a text input. Typed text goes to the
 * store at once, or waits in local state until the debounce is over; a blur sends what still
 * waits, before it reports itself.
 */
import { useStore, useStoreState } from '@framework/cellary';
import { outputToString } from '@framework/query-language/values';
import { useEffect, useEffectEvent, useState } from 'react';
import type { TextInputProps } from 'react-native';
import { FormBlur, FormFocus, FormSetValue } from './actions';
import type { FormRecord } from './form-store';

interface FieldTextOptions {
  name?: string;
  defaultValue?: string;
  debounceMilliseconds?: number;
}

/** What connects a text input with the form around it. */
export function useFieldText({
  name,
  defaultValue,
  debounceMilliseconds = 0,
}: FieldTextOptions): TextInputProps {
  const store = useStore<Partial<FormRecord>>();
  const { values } = useStoreState(store);
  const [waiting, setWaiting] = useState<string>();

  const send = (text: string) => {
    setWaiting(undefined);
    if (name !== undefined) store.dispatch(FormSetValue.create(name, text));
  };
  const sendInTime = useEffectEvent(send);
  useEffect(() => {
    if (waiting === undefined) return;
    // A new text or an unmount clears this timer, so only the latest text goes out.
    const timer = setTimeout(() => sendInTime(waiting), debounceMilliseconds);
    return () => clearTimeout(timer);
  }, [waiting, debounceMilliseconds]);

  if (name === undefined) return { defaultValue };
  const handlers: TextInputProps = {
    onChangeText: debounceMilliseconds > 0 ? setWaiting : send,
    onFocus: () => store.dispatch(FormFocus.create(name)),
    onBlur() {
      // A press on "send" comes next.
      if (waiting !== undefined) send(waiting);
      store.dispatch(FormBlur.create(name));
    },
  };
  // Another store between the form and the input doesn't know the text.
  if (!values) return { ...handlers, defaultValue };
  // Own members only, so a field called "toString" doesn't find an inherited one.
  const text = Object.hasOwn(values, name) ? outputToString(values[name]) : defaultValue;
  // Waiting text goes first, or the input would fall back to the form's older value while someone
  // types.
  return { ...handlers, value: waiting ?? text ?? '' };
}
