import { fetchUpdateAsync, reloadAsync, setUpdateURLAndRequestHeadersOverride } from 'expo-updates';
import { readMetadata, type UpdateMetadata } from './update-metadata';

/** Downloads the update at this address, which the app starts with from now on. */
export async function installUpdate(updateUrl: string): Promise<UpdateMetadata> {
  setUpdateURLAndRequestHeadersOverride({ updateUrl, requestHeaders: {} });
  try {
    const { manifest } = await fetchUpdateAsync();
    if (!manifest) throw new Error(`There is no new update at ${updateUrl}`);
    return readMetadata(manifest);
  } catch (error) {
    // Else the app would look for all its updates there.
    setUpdateURLAndRequestHeadersOverride(null);
    throw error;
  }
}

export const restartIntoUpdate = (): Promise<void> => reloadAsync();
