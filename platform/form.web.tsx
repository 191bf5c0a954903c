import { type FormEvent, type KeyboardEvent, useEffect, useRef, useState } from 'react';
import type { FormProps } from './form';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./form'), typeof import('./form.web')>;

const isAfter = (start: Element) => (field: Element) =>
  Boolean(start.compareDocumentPosition(field) & Node.DOCUMENT_POSITION_FOLLOWING);

/** Before the field itself hears of it, which knows no way on in most forms. */
function leadOnEnter(event: KeyboardEvent<HTMLFormElement>) {
  const { key, repeat, target, currentTarget: form, nativeEvent } = event;
  if (key !== 'Enter' || nativeEvent.isComposing || !(target instanceof HTMLInputElement)) return;
  event.preventDefault();
  if (repeat) return;
  const next = [...form.querySelectorAll<HTMLElement>(':read-write')].find(isAfter(target));
  if (next) next.focus();
  else form.requestSubmit();
}

/** The next field in which something is wrong, and after the last one the first again. */
function findFaulty(form: HTMLFormElement, start: Element) {
  const fields = [...form.querySelectorAll<HTMLElement>('[aria-invalid=true]')];
  return fields.find(isAfter(start)) ?? fields[0];
}

/** A form as browsers know it: Enter in the last text field sends it, and their password managers find its fields. */
export function Form({ onSubmit, children }: FormProps) {
  const form = useRef<HTMLFormElement>(null);
  const [attempt, setAttempt] = useState<{ from: Element | null }>();
  // By then, the fields have been drawn with what the attempt has found.
  useEffect(() => {
    const start = attempt?.from;
    if (form.current && start && start === document.activeElement) findFaulty(form.current, start)?.focus();
  }, [attempt]);

  const submit = async (event: FormEvent) => {
    event.preventDefault();
    if (!onSubmit) return;
    const from = document.activeElement;
    await onSubmit();
    setAttempt({ from });
  };
  return (
    <form
      ref={form}
      // The app judges the fields itself.
      noValidate
      style={{ display: 'contents' }}
      onKeyDownCapture={leadOnEnter}
      onSubmit={submit}
    >
      {children}
    </form>
  );
}
