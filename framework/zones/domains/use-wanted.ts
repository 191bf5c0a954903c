import type { AsyncState } from '@framework/cellary/async';
import { useEffect, useEffectEvent } from 'react';

interface Wanted {
  /** Without one, nothing is asked for. */
  id?: string;
  /** Missing until the domain has a place for it. */
  record?: Pick<AsyncState<unknown>, 'status'>;
  add?: (id: string) => void;
  load?: () => void;
}

/** Has the domain load what nobody has asked for yet. What is there already is taken as it is. */
export function useWanted({ id, record, add, load }: Wanted): void {
  const ask = useEffectEvent(() => {
    if (id === undefined) return;
    if (!record) add?.(id);
    else if (record.status === 'idle') load?.();
  });
  const status = record?.status;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question follows from these alone
  useEffect(ask, [id, status, add]);
}
