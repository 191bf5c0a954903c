import { File, Paths } from 'expo-file-system';

/** Files here may be deleted by the system when the device runs out of space. */
export const cachesFolder = Paths.cache.uri.replace(/\/$/, '');

export const exists = async (path: string): Promise<boolean> => new File(path).exists;

export const readText = (path: string): Promise<string> => new File(path).text();

/** Makes the folders on the way and replaces a file that is there. */
export async function writeText(path: string, text: string): Promise<void> {
  const file = new File(path);
  file.create({ intermediates: true, overwrite: true });
  await file.write(text);
}

/** The text of a file that was shipped with the app, or nothing when there is none of this name. */
export async function readPackaged(name: string): Promise<string | undefined> {
  const file = new File(Paths.bundle, name);
  return file.exists ? file.text() : undefined;
}
