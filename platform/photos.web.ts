import type { Photo } from './photos';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./photos'), typeof import('./photos.web')>;

let picked: Photo[] = [];

const pickFiles = () =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = true;
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });

/** A browser shows no library to a page: the shopper allows single files, by picking them. */
export async function requestPermission() {
  if (picked.length === 0) {
    const files = await pickFiles();
    picked = files.map((file) => ({ uri: URL.createObjectURL(file) }));
  }
  return picked.length > 0;
}

export const getPhotos = async (limit: number) => picked.slice(0, limit);
