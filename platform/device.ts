import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName, osName, osVersion } from 'expo-device';

export interface DeviceInfo {
  model: string;
  /** Of the system, such as "iOS". */
  osName: string;
  osVersion: string;
  /** The app's own id among all apps. */
  appName: string;
  /** With the number of the build. */
  appVersion: string;
}

/** The version that was installed, whatever update runs in it. */
export const nativeVersion = nativeApplicationVersion ?? '';

/** What the app runs on. */
export const getDeviceInfo = (): DeviceInfo => ({
  model: modelName ?? '',
  osName: osName ?? '',
  osVersion: osVersion ?? '',
  appName: applicationId ?? '',
  appVersion: `${nativeApplicationVersion}.${nativeBuildVersion}`,
});
