/*
 * Keeps the instances of a domain as entities under their instanceId, in the part of the state
 * that the lens leads to. A setInstance action brings a context with the data source, from which
 * the domain's own function makes the record to store. A removeInstance action brings the bare id.
 */
import {
  type ActionReducer,
  combineActionReducers,
  createEntityAdaptor,
  matches,
  on,
} from '@framework/cellary';
import type { DomainActionCreators, DomainInternalActionCreators } from './commands';
import type { DomainPlace, InstanceContext, InstanceState } from './domain-state';

export const createDomainAdaptors = <Root, Instance extends InstanceState>({
  lens,
}: DomainPlace<Root, Instance>) => ({
  instances: createEntityAdaptor({
    idSelector: ({ instanceId }: Instance) => instanceId,
    lens: lens.extendWithPath('instances'),
  }),
});

/** Lets the instances of a domain come and go. One that comes again takes the place of the former. */
export function createDomainReducer<Root, Instance extends InstanceState, Source>({
  lens,
  createInstanceInitialState,
  actionCreators: { removeInstance },
  internalActionCreators: { setInstance },
}: DomainPlace<Root, Instance> & {
  /**
   * Runs inside the reducer, so it must build the record from the context alone, without side
   * effects.
   */
  createInstanceInitialState: (context: InstanceContext<Source>) => Instance;
  actionCreators: Pick<DomainActionCreators, 'removeInstance'>;
  internalActionCreators: DomainInternalActionCreators<Source>;
}): ActionReducer<Root> {
  const { setOne, removeOne } = createDomainAdaptors({ lens }).instances.lensedReducers;
  return combineActionReducers(
    on(matches(setInstance), ({ payload }) => setOne(createInstanceInitialState(payload))),
    on(matches(removeInstance), ({ payload }) => removeOne(payload)),
  );
}
