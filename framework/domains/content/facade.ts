import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import {
  bindCommands,
  type Dispatch,
  getDefaultedEntity,
  makeFacade,
} from '@framework/domains/machinery/facade';
import type { ContentInstanceState } from './records';

function getContentEntry(dispatch: Dispatch, instance: ContentInstanceState, contentEntryId?: string) {
  const entry = getDefaultedEntity(contentEntryId)(instance.contentEntries);
  if (!entry) return undefined;
  const { actionCreators, ...shown } = entry;
  return { ...shown, ...bindCommands(dispatch, actionCreators) };
}

export const makeContentFacade = <Root>(place: DomainPlace<Root, ContentInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getContentInstance(instanceId?: string) {
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      return (
        instance && {
          instanceId: instance.instanceId,
          availableContent: instance.availableContent,
          ...bindCommands(dispatch, instance.actionCreators),
          getContentEntry: (contentEntryId?: string) => getContentEntry(dispatch, instance, contentEntryId),
        }
      );
    },
  }));
