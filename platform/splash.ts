import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the picture of the app's start up until it is hidden. */
export async function keepSplash(): Promise<void> {
  await preventAutoHideAsync();
}

export const hideSplash = (): Promise<void> => hideAsync();
