import type { MessagingDataSource } from '@framework/commerce';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { trigger } from '@framework/zones/trigger';
import { useDataSources } from '@framework/zones/use-data-source';

interface MessagingPermissionsTriggerProps {
  dataSources?: DataSourceTable;
  /** The type of the data source that asks. */
  permissionRequestor?: string;
}

async function register(source: MessagingDataSource) {
  if (await source.isDeviceRegisteredForPushNotifications()) return;
  await source.registerDeviceForPushNotifications();
}

function useRegistration({ dataSources, permissionRequestor }: MessagingPermissionsTriggerProps) {
  const record = Object.values(useDataSources(dataSources) ?? {}).find(
    ({ applicableTo, type }) => applicableTo === 'messagingDataSource' && type === permissionRequestor,
  );
  // A shopper who isn't asked can press again.
  return record && (() => void register(record.implementation as MessagingDataSource).catch(() => {}));
}

/** Asks the shopper whether the retailer may send messages to this device. */
export const MessagingPermissionsTrigger = trigger({}, useRegistration);
