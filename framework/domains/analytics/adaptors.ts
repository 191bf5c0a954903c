/*
 * Ties the `analyticsEvent` slot of an instance to an async adaptor. The effect and the reducer
 * both build theirs here, so action key, metadata and lens agree between them.
 */
import { createAsyncAdaptor } from '@framework/cellary/async';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import type { AnalyticsInstanceState } from './records';

export interface InstancePlace<Root> extends DomainPlace<Root, AnalyticsInstanceState> {
  readonly instanceId: string;
}

export const createAnalyticsDispatchAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'analytics:dispatch.async',
    metadata: { instanceId },
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'analyticsEvent'),
  });
