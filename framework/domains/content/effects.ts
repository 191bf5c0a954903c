/*
 * Does the fetching for the content domain. Each instance runs one effect for its list of
 * available content and one for each entry it holds, and both take the source from the action's
 * payload, not from the state. The async adaptors turn the outcome into the state's success or
 * failure, with a failure kept as text.
 */
import { combineEffects, type Effect, matches } from '@framework/cellary';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { effectPerId } from '@framework/domains/machinery/effect-per-id';
import { failureText } from '@framework/domains/machinery/failure-text';
import {
  type ContentEntryPlace,
  createContentAvailableAdaptors,
  createContentEntryAdaptors,
  type InstancePlace,
} from './adaptors';
import {
  type ContentAvailableRequest,
  type ContentEntryParameters,
  createContentAvailableActionSpecifiers,
  createContentEntryActionSpecifiers,
} from './commands';
import type { ContentInstanceState } from './records';

export const createContentEntryEffect = <Root>(place: ContentEntryPlace<Root>): Effect<Root> =>
  createContentEntryAdaptors(place).createEffect({
    when: matches(createContentEntryActionSpecifiers(place).fetchSelectedContentResults),
    // The id is stored beside the value, so "delivery-note" becomes `{ contentInstanceId:
    // 'delivery-note', value }`. A rejected fetch rejects this as well and ends in `mapOnFail`.
    do: async ({ instance, contentEntryId }: ContentEntryParameters) => ({
      contentInstanceId: contentEntryId,
      value: await instance.fetchContentModelInstance(contentEntryId),
    }),
    mapOnFail: failureText,
  });

export function createContentAvailableEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  const { async, entity } = createContentAvailableAdaptors(place);
  return async.createEffect({
    when: matches(createContentAvailableActionSpecifiers(place).fetchAvailableContentResults),
    do: ({ instance, input }: ContentAvailableRequest) => instance.fetchAvailableContentModels(input),
    // Takes the models first and the payload held so far second, with an empty collection if there
    // is none. `setAll` drops what was held: after "autumn" and "winter", an answer with "winter"
    // leaves one id.
    mapOnSuccess:
      (models) =>
      (held = entity.empty) =>
        entity.reducers.setAll(models)(held),
    mapOnFail: failureText,
  });
}

/**
 * The ids are read from the state, so an entry must have been added before its fetch is answered.
 * While the instance is missing they are undefined.
 */
export const createContentInstanceEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  combineEffects(
    effectPerId(
      (state) => place.lens.get(state)?.instances.entities[place.instanceId]?.contentEntries.ids,
      (contentEntryId) => createContentEntryEffect({ ...place, contentEntryId }),
    ),
    createContentAvailableEffect(place),
  );

export const createContentDomainEffect = <Root>({
  lens,
}: DomainPlace<Root, ContentInstanceState>): Effect<Root> =>
  createDomainEffect({
    domainName: 'content',
    createInstanceEffect: (instanceId) => createContentInstanceEffect({ lens, instanceId }),
  });
