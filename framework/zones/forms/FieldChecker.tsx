import { useStoreState } from '@framework/cellary';
import { useSelectiveContext } from '@framework/data-binding';
import { addPath, makeEmptyRootToken } from '@framework/query-language/tokens';
import { uniqueRoots } from '@framework/query-language/tools';
import { provider } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';
import { FormCheck, type FormStore } from './form-store';

const valuesRoot = addPath('values')(makeEmptyRootToken());

/** The form as its rules read it: one that quoted what the last check has found would start the next, without end. */
const FormToCheck = provider(({ store }: { store: FormStore }) => {
  const { values, touched, submission } = useStoreState(store);
  const value = useMemo(() => ({ values, touched, submission }), [values, touched, submission]);
  return { tags: ['FormZone'], value };
});

function Checks({ store }: { store: FormStore }) {
  const { fields } = useStoreState(store);
  const roots = useMemo(
    () => uniqueRoots([valuesRoot, ...[...fields.values()].flatMap((field) => field.subscriptionRoots)]),
    [fields],
  );
  const contexts = useSelectiveContext(roots);
  useEffect(() => {
    const found = [...fields.values()].flatMap(({ name, validate }) => {
      const error = validate(contexts);
      return error === undefined ? [] : [[name, error]];
    });
    store.dispatch(FormCheck.create(Object.fromEntries(found)));
  }, [fields, contexts, store]);
  return null;
}

/** Checks the fields of a form from right inside it, so that its values are nearest to their rules. */
export const FieldChecker = ({ store }: { store: FormStore }) => (
  <FormToCheck store={store}>
    <Checks store={store} />
  </FormToCheck>
);
