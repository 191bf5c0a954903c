import type { AsyncState } from '@framework/cellary/async';
import { useEffect } from 'react';

interface LoadedRecord {
  /** Missing until the domain has a place for it. */
  record?: Pick<AsyncState<unknown>, 'status'>;
  add?: () => void;
  load: () => void;
}

/** Asks for what nobody has asked for yet. Domains do nothing by themselves. */
export function useLoaded({ record, add, load }: LoadedRecord): void {
  useEffect(() => {
    if (!record) add?.();
    else if (record.status === 'idle') load();
  });
}
