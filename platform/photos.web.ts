import type { Photo } from './photos';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./photos'), typeof import('./photos.web')>;

let picked: Photo[] = [];

const pickFiles = () =>
  new Promise<File[]>((resolve) => {
    // Without a press a moment ago the browser opens nothing, and never says so.
    if (!navigator.userActivation.isActive) return resolve([]);
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = true;
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });

export const hasPermission = async () => picked.length > 0;

/** A browser shows no library to a page: the shopper allows single files, by picking them, more with each question. */
export async function requestPermission() {
  const files = await pickFiles();
  picked = [...files.map((file) => ({ uri: URL.createObjectURL(file) })), ...picked];
  return hasPermission();
}

export const getPhotos = async (limit: number) => picked.slice(0, limit);

export async function appendPhoto(form: FormData, field: string, uri: string, name: string) {
  form.append(field, await (await fetch(uri)).blob(), name);
}
