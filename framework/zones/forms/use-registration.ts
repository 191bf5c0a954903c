import { useStore } from '@framework/cellary';
import { useEffect } from 'react';
import { type FieldRegistration, FormRegister, FormUnregister } from './actions';

/** Makes the field a part of the form around it while the component is there. Another record registers it anew. */
export function useRegistration(field: FieldRegistration | undefined): void {
  const { dispatch } = useStore();
  useEffect(() => {
    if (!field) return;
    dispatch(FormRegister.create(field));
    return () => dispatch(FormUnregister.create(field.name));
  }, [dispatch, field]);
}
