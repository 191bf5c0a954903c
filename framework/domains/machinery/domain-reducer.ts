import {
  type ActionReducer,
  combineActionReducers,
  createEntityAdaptor,
  matches,
  on,
} from '@framework/cellary';
import { createDomainActionCreators, createDomainInternalActionCreators } from './commands';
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
  domainName,
  lens,
  createInstanceInitialState,
}: DomainPlace<Root, Instance> & {
  domainName: string;
  createInstanceInitialState: (context: InstanceContext<Source>) => Instance;
}): ActionReducer<Root> {
  const { removeInstance } = createDomainActionCreators({ domainName });
  const { setInstance } = createDomainInternalActionCreators<Source>({ domainName });
  const { setOne, removeOne } = createDomainAdaptors({ lens }).instances.lensedReducers;
  return combineActionReducers(
    on(matches(setInstance), ({ payload }) => setOne(createInstanceInitialState(payload))),
    on(matches(removeInstance), ({ payload }) => removeOne(payload)),
  );
}
