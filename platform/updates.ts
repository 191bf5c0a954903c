import { isEmbeddedLaunch, isEnabled, manifest } from 'expo-updates';
import { readMetadata, type UpdateMetadata } from './update-metadata';

/** The over-the-air update that is running, or nothing when it is the code that was installed. */
export const getRunningUpdate = async (): Promise<UpdateMetadata | undefined> =>
  isEnabled && !isEmbeddedLaunch ? readMetadata(manifest) : undefined;
