import type { Photo, PhotoFile } from './photos';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./photos'), typeof import('./photos.web')>;

export const isAccessByChoice = true;

let picked: Photo[] = [];
/** Of all that were picked, by their addresses: the shopper may have chosen some before picking more. */
const names = new Map<string, string>();

const pickFiles = () =>
  new Promise<File[]>((resolve) => {
    // Without a press a moment ago the browser opens nothing, and never says so. Where nobody knows of one, as in
    // Safari 15, this has to be the press itself.
    if (!(navigator.userActivation?.isActive ?? window.event?.type === 'click')) return resolve([]);
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = true;
    const finish = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Safari may forget a field outside the page before the shopper has picked anything.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });

export const hasPermission = async () => picked.length > 0;

/** A browser shows no library to a page: the shopper allows single files, by picking them. */
export async function requestPermission() {
  picked = (await pickFiles()).map((file) => {
    const uri = URL.createObjectURL(file);
    names.set(uri, file.name);
    return { uri };
  });
  return hasPermission();
}

export function forgetPicked() {
  picked = [];
  names.clear();
}

/** None is left out that the shopper has chosen. */
export const getPhotos = async (_limit: number) => picked;

export const getOriginal = async (uri: string) => ({ uri, name: names.get(uri) ?? 'photo' });

export async function appendPhoto(form: FormData, field: string, { uri, name }: PhotoFile) {
  form.append(field, await (await fetch(uri)).blob(), name);
}
