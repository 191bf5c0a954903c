import { useActionCreator, useStore, useStoreState } from '@framework/cellary';
import { useSelectiveContext } from '@framework/data-binding';
import { addPath, makeEmptyRootToken } from '@framework/query-language/tokens';
import { uniqueRoots } from '@framework/query-language/tools';
import { useEffect, useMemo } from 'react';
import { FormCheck, type FormState } from './form-store';

const valuesRoot = addPath('values')(makeEmptyRootToken());

/** Checks the fields of the form right around it, so that its values are nearest to their rules. */
export function FieldChecker() {
  const { fields } = useStoreState(useStore<FormState>());
  const check = useActionCreator(FormCheck);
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
    check(Object.fromEntries(found));
  }, [fields, contexts, check]);
  return null;
}
