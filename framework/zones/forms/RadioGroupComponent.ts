/*
 * Joins a set of radio buttons to one field of the form. A press reaches the group's own store as
 * a value without a name; the handler adds the field's name and sends it on as a form value. The
 * form's state then comes back as `chosen`, from which the options are built again, so the choice
 * itself lives in the form and not in the group.
 */
import { matches, useActionCreator, useComponentStore, useStore, useStoreState } from '@framework/cellary';
import { arrayBinding, textBinding } from '@framework/data-binding/bindings';
import { emptyArray } from '@framework/zones/iterable';
import { type ZoneModel, zone } from '@framework/zones/zone';
import { useMemo } from 'react';
import { type FieldRegistration, FormRadioSelect, FormSetValue } from './actions';
import type { FormRecord } from './form-store';
import { type RadioValue, toOption, valuesRuntype } from './radio-options';
import { useRegistration } from './use-registration';

interface RadioGroupProps {
  /** Of the field. */
  name?: string;
  defaultValue?: string;
  values?: readonly RadioValue[];
}

/** The buttons tell the group alone what was pressed, and the group tells the form under its own name. */
function useRadioGroup({ name, defaultValue = '', values = emptyArray }: RadioGroupProps): ZoneModel {
  const form = useStoreState(useStore<Partial<FormRecord>>());
  const setValue = useActionCreator(FormSetValue);
  const store = useComponentStore({
    createInitialState: () => ({}),
    onInit: (group) =>
      group.registerHandler(matches(FormRadioSelect), ({ payload }) => {
        if (name) setValue(name, payload.value);
      }),
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another default alone is no other field
  const field = useMemo(
    (): FieldRegistration | undefined =>
      name ? { name, defaultValue, subscriptionRoots: [], validate: () => undefined } : undefined,
    [name],
  );
  // Without a name, or with an empty one, `field` is undefined and there is nothing to register.
  // With one, the field never reports an error, since its `validate` returns undefined.
  useRegistration(field);
  // The form's record is partial, so `values` may be absent; nothing is chosen then.
  const chosen = name ? form.values?.[name] : undefined;
  const value = useMemo(
    () => ({ groupName: name ?? '', options: values.map((given) => toOption(given, chosen)) }),
    [name, values, chosen],
  );
  return { tags: ['RadioGroup'], value, store };
}

export const RadioGroupComponent = zone(
  { name: textBinding, defaultValue: textBinding, values: arrayBinding(valuesRuntype) },
  useRadioGroup,
);
