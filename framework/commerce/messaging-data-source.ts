/** Sends messages to the shopper's device, once it is registered for them. */
export interface MessagingDataSource {
  isDeviceRegisteredForPushNotifications(): Promise<boolean>;
  registerDeviceForPushNotifications(): Promise<unknown>;
}
