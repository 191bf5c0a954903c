/*
 * Holds the state of one form and publishes it to what is inside. The provider creates a store,
 * FieldChecker reads the values and dispatches the errors it finds, and FormPublication passes the
 * outcome down with the store.
 */
import { useStoreState } from '@framework/cellary';
import { provider } from '@framework/zones/zone';
import { type ReactNode, useMemo, useState } from 'react';
import { FieldChecker } from './FieldChecker';
import { createFormStore, type FormRecord, type FormStore } from './form-store';

const FormPublication = provider(({ store }: { store: FormStore }) => {
  const { values, touched, errors, isValid, submission } = useStoreState(store);
  // Memoised by field, so the record stays the same object until one of these five changes.
  const value = useMemo(
    (): FormRecord => ({ values, touched, errors, isValid, submission }),
    [values, touched, errors, isValid, submission],
  );
  return { tags: ['FormZone'], value, store };
});

/** Keeps what is typed and chosen below. */
export function FormProvider({ children }: { children?: ReactNode }) {
  // The function is passed, not called: React uses it to make the initial state and keeps that
  // store for as long as the form is mounted.
  const [store] = useState(createFormStore);
  // The checker is a sibling of the published form, so the children sit outside the narrower
  // FormZone that it provides and can read errors and isValid.
  return (
    <>
      <FieldChecker store={store} />
      <FormPublication store={store}>{children}</FormPublication>
    </>
  );
}
