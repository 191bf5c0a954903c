import { File } from 'expo-file-system';
import {
  Asset,
  AssetField,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';

export interface Photo {
  /** Address that a `PhotoView` shows. `getOriginal` gives that of the file, for sending. */
  uri: string;
}

/** Whether each question for access lets the shopper choose photos. `getPhotos` then delivers the latest choice. */
export const isAccessByChoice: boolean = false;

export const hasPermission = async (): Promise<boolean> =>
  (await getPermissionsAsync(false, ['photo'])).granted;

/** Asks for the photo library unless all of it is allowed already. Who has chosen some photos on Android chooses anew. */
export async function requestPermission(): Promise<boolean> {
  const { accessPrivileges } = await getPermissionsAsync(false, ['photo']);
  return accessPrivileges === 'all' || (await requestPermissionsAsync(false, ['photo'])).granted;
}

/** Takes back what a page was given for the shopper of the moment. A phone's library belongs to whoever holds the phone. */
export const forgetPicked = (): void => {};

/** The newest photos of the library, the latest first. */
export async function getPhotos(limit: number): Promise<Photo[]> {
  const assets = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(limit)
    .exe();
  return assets.map(({ id }) => ({ uri: id }));
}

export interface PhotoFile {
  uri: string;
  name: string;
}

/** The file behind a photo. The cloud may have to deliver it first, and fail to. */
export async function getOriginal(photo: string): Promise<PhotoFile> {
  const uri = await new Asset(photo).getUri();
  return { uri, name: uri.slice(uri.lastIndexOf('/') + 1) };
}

/** Puts a file into a form that is to be sent. */
export async function appendPhoto(form: FormData, field: string, { uri, name }: PhotoFile): Promise<void> {
  // Android sends no file without a type.
  const file = { uri, name, type: new File(uri).type || 'application/octet-stream' };
  // The types know the forms of browsers only.
  form.append(field, file as never);
}
