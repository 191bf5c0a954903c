/*
 * Turns the state of the domain into objects that screens can call: the stored action creators are
 * bound to dispatch and put beside the instance's ID. One facade picks a single instance, the
 * other lists them; both build the result with `toApi`.
 */
import { getDefaultedEntity } from '@framework/cellary';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { bindCommands, type Dispatch, makeFacade } from '@framework/domains/machinery/facade';
import type { AnalyticsInstanceState } from './records';

const toApi = (dispatch: Dispatch, { instanceId, actionCreators }: AnalyticsInstanceState) => ({
  id: instanceId,
  ...bindCommands(dispatch, actionCreators),
});

export const makeAnalyticsFacade = <Root>(place: DomainPlace<Root, AnalyticsInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getAnalyticsInstance(instanceId?: string) {
      // Without an ID the choice is left to `getDefaultedEntity`. The result may be undefined, so
      // callers use `?.`.
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      return instance && toApi(dispatch, instance);
    },
  }));

export const makeGetAllAnalyticsFacades = <Root>(place: DomainPlace<Root, AnalyticsInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getAnalyticsInstances: () =>
      (domain?.instances.ids ?? []).flatMap((id) => {
        // An ID without its entity is dropped: `flatMap` flattens the empty list away.
        const instance = domain?.instances.entities[id];
        return instance ? toApi(dispatch, instance) : [];
      }),
  }));
