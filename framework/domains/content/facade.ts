/*
 * Turns the content state into what screens use: plain data next to commands already bound to
 * dispatch. The raw action creators are taken out of an entry on the way, and lookups without an
 * id fall back to a default entity.
 */
import { getDefaultedEntity } from '@framework/cellary';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { bindCommands, type Dispatch, makeFacade, makeView } from '@framework/domains/machinery/facade';
import type { ContentEntryState, ContentInstanceState } from './records';

const viewEntry = makeView((dispatch, { actionCreators, ...entry }: ContentEntryState) => ({
  ...entry,
  ...bindCommands(dispatch, actionCreators),
}));

const getContentEntry = (dispatch: Dispatch, instance: ContentInstanceState, contentEntryId?: string) =>
  viewEntry(dispatch, getDefaultedEntity(contentEntryId)(instance.contentEntries));

export const makeContentFacade = <Root>(place: DomainPlace<Root, ContentInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getContentInstance(instanceId?: string) {
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      return (
        instance && {
          instanceId: instance.instanceId,
          availableContent: instance.availableContent,
          ...bindCommands(dispatch, instance.actionCreators),
          // Looks in the `instance` captured here. An entry added later is found by asking the
          // facade for the content instance again. The inner call goes to the function above, not
          // to this property.
          getContentEntry: (contentEntryId?: string) => getContentEntry(dispatch, instance, contentEntryId),
        }
      );
    },
  }));
