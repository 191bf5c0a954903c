import { TLNetwork } from '@framework/network';
import { nullAsAbsent } from '@framework/null-as-absent';
import { appendPhoto, getOriginal } from '@platform/photos';
import { logError } from '@src/common/log-error';
import { env } from '@src/environment';

/** A photo of the shopper's own. */
export interface MediaItem {
  url: string;
  caption: string;
  /** It is on the device. */
  local?: boolean;
}

export interface NetworkQuery {
  social: 'instagram' | 'facebook';
  /** By which the shopper has allowed their photos there to be seen. */
  accessToken: string;
  /** The `lastImageId` of the page before. */
  after?: string;
}

interface Paging {
  paging?: { cursors?: { after?: string } };
}

interface Refusals {
  errors?: unknown[];
}

/** What isn't data itself stands beside it; some answers have it within. */
interface NetworkDocument extends Paging {
  data?: { items?: { type: string; link: string }[] } & Paging;
}

interface UploadDocument extends Refusals {
  data?: { images?: { id: string }[] } & Refusals;
}

interface MediaSubmission {
  media: readonly MediaItem[];
  emailAddress: string;
  displayName: string;
  emailOptIn: boolean;
}

/** In milliseconds. A slow connection takes long over a dozen photos. */
const UPLOAD_PATIENCE = 5 * 60 * 1000;

const { baseURL, datasourceId, reelId, mediaContentType } = env.app.curalate;
const network = new TLNetwork({ baseURL });

/** A page of what the shopper has on another network. Films are left out, so an empty one needn't be the last. */
export async function fetchSocialMediaImages({ social, accessToken, after }: NetworkQuery) {
  const params = { accessToken, limit: 9, after };
  const answer = await network.get<NetworkDocument>(`/${social}/media`, { params });
  const { data = {}, paging = data.paging } = nullAsAbsent(answer.data);
  const photos = (data.items ?? []).filter(({ type }) => type === 'photo');
  return {
    images: photos.map(({ link }): MediaItem => ({ url: link, caption: '' })),
    lastImageId: paging?.cursors?.after,
  };
}

/** Delivers the ids that the photos get. Those that the device can't get hold of are left out. */
async function uploadPhotos(photos: readonly MediaItem[]): Promise<string[]> {
  const originals = await Promise.all(photos.map(({ url }) => getOriginal(url).catch(logError)));
  const files = originals.filter((file) => file !== undefined);
  if (files.length === 0) return [];
  const form = new FormData();
  for (const file of files) {
    await appendPhoto(form, file.name.replace(/\..*/, ''), file);
  }
  const answer = await network.post<UploadDocument>(`/upload/${datasourceId}`, form, {
    timeout: UPLOAD_PATIENCE,
  });
  const { data = {}, errors = data.errors ?? [] } = nullAsAbsent(answer.data);
  for (const refusal of errors) logError(refusal);
  if (!data.images) throw new Error('The service does not tell which photos have arrived');
  return data.images.map(({ id }) => id);
}

/** Sends the photos of the device. Those on a network are only named, and fetched from there. */
export async function postCuralateImages({ media, ...contributor }: MediaSubmission): Promise<void> {
  const ownPhotos = media.filter(({ local }) => local);
  const networkPhotos = media.filter(({ local }) => !local);
  const ids = ownPhotos.length > 0 ? await uploadPhotos(ownPhotos) : [];
  const submitted = [
    ...networkPhotos.map(({ url, caption }) => ({ url, caption, type: 'image' })),
    ...ids.map((curalateMediaId) => ({ type: 'image', curalateMediaId })),
  ];
  if (submitted.length === 0) throw new Error('No photo has arrived');
  await network.post(`/upload/${datasourceId}/submit`, {
    media: submitted,
    ...contributor,
    mediaContainerId: reelId,
    mediaContainerType: mediaContentType,
  });
}
