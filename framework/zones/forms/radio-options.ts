/*
 * Describes the spellings in which a radio option may be written and brings them into one shape.
 */
import { listOf, oneOf, recordOf, textType } from '@framework/query-language/runtime-types';

/** An option as documents write it. */
export interface RadioValue {
  id?: string;
  value?: string;
  label?: string;
  title?: string;
}

/** What a radio group can choose from. */
export const valuesRuntype = listOf(
  oneOf(
    recordOf({ id: textType, title: textType }),
    recordOf({ id: textType, label: textType }),
    recordOf({ value: textType, title: textType }),
    recordOf({ value: textType, label: textType }),
  ),
);

/**
 * With "m" chosen, { id: "s", title: "Small" } gives value "s", label "Small" and selected false.
 * An id goes before a value.
 */
export const toOption = (given: RadioValue, chosen: unknown) => {
  const value = given.id ?? given.value ?? '';
  return { value, label: given.label ?? given.title ?? given, selected: value === chosen };
};
