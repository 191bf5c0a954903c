import { combineEffects, type Effect } from '@framework/cellary';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { effectPerId } from '@framework/domains/machinery/effect-per-id';
import type { InstancePlace } from './adaptors';
import { createProductIndexEffect } from './product-index';
import { SEARCH_DOMAIN_NAME, type SearchInstanceState } from './records';
import { createSearchComponentEffect } from './search-component';

export function createSearchInstanceEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  const selectInstance = (state: Root) => place.lens.get(state)?.instances.entities[place.instanceId];
  return combineEffects(
    effectPerId(
      (state) => selectInstance(state)?.searchComponents.ids,
      (componentId) => createSearchComponentEffect({ ...place, componentId }),
    ),
    effectPerId(
      (state) => selectInstance(state)?.productIndices.ids,
      (productIndexId) => createProductIndexEffect({ ...place, productIndexId }),
    ),
  );
}

export const createSearchDomainEffect = <Root>({
  lens,
}: DomainPlace<Root, SearchInstanceState>): Effect<Root> =>
  createDomainEffect({
    domainName: SEARCH_DOMAIN_NAME,
    createInstanceEffect: (instanceId) => createSearchInstanceEffect({ lens, instanceId }),
  });
