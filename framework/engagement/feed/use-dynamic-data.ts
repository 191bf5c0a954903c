import type { Service } from '@framework/engagement/service';
import { useSyncExternalStore } from 'react';

/** The texts that stand in for placeholders, as they are now. */
export const useDynamicData = (service: Service) =>
  useSyncExternalStore(service.dynamicDataChanged.subscribe, () => service.localDynamicData);
