import { useStoreState } from '@framework/cellary';
import { provider } from '@framework/zones/zone';
import { type ReactNode, useMemo, useState } from 'react';
import { FieldChecker } from './FieldChecker';
import { createFormStore, type FormRecord } from './form-store';

const FormPublication = provider(() => {
  const [store] = useState(createFormStore);
  const { values, touched, errors, isValid, submission } = useStoreState(store);
  const value = useMemo(
    (): FormRecord => ({ values, touched, errors, isValid, submission }),
    [values, touched, errors, isValid, submission],
  );
  return { tags: ['FormZone'], value, store };
});

/** Keeps what is typed and chosen below. */
export const FormProvider = ({ children }: { children?: ReactNode }) => (
  <FormPublication>
    <FieldChecker />
    {children}
  </FormPublication>
);
