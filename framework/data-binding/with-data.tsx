import type { ListType, RecordType, RuntimeType } from '@framework/query-language/runtime-types';
import { type ComponentType, type FunctionComponent, useMemo } from 'react';
import {
  arrayBinding,
  type Binding,
  type Bindings,
  booleanBinding,
  getPropsRoots,
  mergePropsWithData,
  multiArrayBinding,
  numberBinding,
  recordBinding,
  textBinding,
  unknownBinding,
} from './bindings';
import { useSelectiveContext } from './selective-context';

/** Gives a component values where the document has expressions. It is drawn anew with these values alone. */
export const withBindings =
  (bindings: Bindings) =>
  <Props extends object>(Bound: ComponentType<Props>): FunctionComponent<Props> =>
    function WithData(props) {
      const given = props as Readonly<Record<string, unknown>>;
      const contexts = useSelectiveContext(useMemo(() => getPropsRoots(bindings, given), [given]));
      return useMemo(
        () => <Bound {...(mergePropsWithData(bindings, given, contexts) as Props)} />,
        [given, contexts],
      );
    };

const forNames =
  (binding: Binding) =>
  (...names: string[]) =>
    withBindings(new Map(names.map((name) => [name, binding])));

export const withDataText = forNames(textBinding);
export const withDataNumber = forNames(numberBinding);
export const withDataBoolean = forNames(booleanBinding);
export const withDataUnknown = forNames(unknownBinding);

/** A property and what its value must be. */
interface Field<Type> {
  name: string;
  definition: Type;
}

const forFields =
  <Type,>(toBinding: (type: Type) => Binding) =>
  (fields: ReadonlyArray<Field<Type>>) =>
    withBindings(new Map(fields.map(({ name, definition }) => [name, toBinding(definition)])));

export const withDataArray = forFields<RuntimeType>(arrayBinding);
export const withDataMultiArray = forFields<ListType<unknown>>(multiArrayBinding);
export const withDataRecord = forFields<RecordType<unknown>>(recordBinding);
