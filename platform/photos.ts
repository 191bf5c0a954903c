import {
  AssetField,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';

export interface Photo {
  /** Address of a file that can be shown and sent. */
  uri: string;
}

/** Asks for the photo library unless it is allowed already. */
export async function requestPermission(): Promise<boolean> {
  if ((await getPermissionsAsync(false, ['photo'])).granted) return true;
  return (await requestPermissionsAsync(false, ['photo'])).granted;
}

/** The newest photos of the library, the latest first. */
export async function getPhotos(limit: number): Promise<Photo[]> {
  const assets = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(limit)
    .exe();
  return Promise.all(assets.map(async (asset) => ({ uri: await asset.getUri() })));
}
