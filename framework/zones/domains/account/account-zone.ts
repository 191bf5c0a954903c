/*
 * Builds a zone around a hook that gives a list and its status. The status becomes the zone's
 * state, and the list is published under the configured name.
 */
import type { AsyncStatus } from '@framework/cellary/async';
import { textBinding } from '@framework/data-binding/bindings';
import { zone } from '@framework/zones/zone';
import { useMemo } from 'react';

interface AccountList {
  data: readonly unknown[];
  status: AsyncStatus;
}

interface AccountListOptions {
  /** What expressions find it by. */
  name: string;
  isForRepeaters?: boolean;
}

/** Publishes what the shop keeps for a customer. */
export const accountZone = (
  useList: (instanceId?: string) => AccountList,
  { name, isForRepeaters = true }: AccountListOptions,
) =>
  zone({ instanceId: textBinding }, ({ instanceId }: { instanceId?: string }) => {
    const { data, status } = useList(instanceId);
    // `name` is fixed when the zone is built, so it need not be among the dependencies.
    const value = useMemo(() => ({ [name]: data, instanceId, status }), [data, instanceId, status]);
    return {
      state: status,
      tags: ['AccountZone', 'success'],
      value,
      list: isForRepeaters ? data : undefined,
    };
  });
