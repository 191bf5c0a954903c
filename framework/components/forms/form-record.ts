import { type FieldType, type FormRecord, kindOf } from './field-kinds';

/** The fields of a form by name, in their order. */
export type FieldTypes = Readonly<Record<string, FieldType>>;

/** What is filled in beforehand. Numbers are shown as texts. */
export type FormEntries = Readonly<Record<string, unknown>>;

/** Holds the fields of the form and nothing else. An empty text is none. */
export const readRecord = (types: FieldTypes, entries: FormEntries = {}): FormRecord =>
  Object.fromEntries(
    Object.entries(types).map(([name, type]) => [
      name,
      kindOf(type).isSwitch ? Boolean(entries[name]) : String(entries[name] ?? '') || undefined,
    ]),
  );

/** What to say of each field that doesn't pass. */
export function findErrors(
  types: FieldTypes,
  record: FormRecord,
  ownErrors: Readonly<Record<string, { error?: string } | undefined>>,
): Record<string, string> {
  const errors: Record<string, string> = {};
  for (const [name, type] of Object.entries(types)) {
    const { passes, message } = kindOf(type);
    const text = String(record[name] ?? '');
    if (passes && !passes(text, record)) errors[name] = ownErrors[name]?.error ?? message?.(text) ?? '';
  }
  return errors;
}
