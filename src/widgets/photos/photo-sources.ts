import type { ModalService } from '@framework/app-shell/modals';
import { signedOut } from '@framework/commerce/customer-changes';
import { clearAll } from '@platform/cookies';
import { forgetPicked, getPhotos, hasPermission, isAccessByChoice } from '@platform/photos';
import * as social from '@platform/social-sdk';
import { requestGalleryPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { fetchAccessToken } from '@src/data/instagram';
import { fetchSocialMediaImages, type MediaItem, type NetworkQuery } from '@src/data/photo-submission';
import {
  getFacebookAccessToken,
  getInstagramAccessToken,
  setFacebookCredToken,
  setInstagramAccessToken,
} from '@src/data/shop/credentials';
import { env } from '@src/environment';
import { keys, TLi18n } from '@src/i18n';
import { rememberVisit } from '@src/store/requests/personal';
import { InstagramLogin } from './InstagramLogin';

const texts = keys.stylesByYou;
const text = TLi18n.string;

/** Where a shopper has their photos. */
export interface PhotoSource {
  title: string;
  /** Of the button that leads to `requestAccess`. */
  accessLabel: string;
  /** Asks the shopper for access. Whether they have given it, the next reading tells. */
  requestAccess: (modals: ModalService) => Promise<unknown>;
  /** Each question for access lets the shopper choose photos, and these are what is read then. */
  isAccessByChoice?: boolean;
  /** Delivers nothing while the shopper has to give access first. */
  readPhotos: () => Promise<MediaItem[] | undefined>;
  /** A network can be left again. */
  disconnect?: () => Promise<unknown>;
}

const MOST_OF_DEVICE = 12;

// The next shopper must not find what this one has picked.
signedOut.subscribe(forgetPicked);

export const gallery: PhotoSource = {
  title: text(texts.upload),
  accessLabel: text(texts.getPermission),
  requestAccess: requestGalleryPermission,
  isAccessByChoice,
  readPhotos: async () => {
    if (!(await hasPermission())) return undefined;
    const photos = await getPhotos(MOST_OF_DEVICE);
    return photos.map(({ uri }) => ({ url: uri, caption: '', local: true }));
  },
};

/** The newest page that isn't empty: a shopper's latest may all be films. */
async function fetchPhotos(query: NetworkQuery): Promise<MediaItem[]> {
  const { images, lastImageId } = await fetchSocialMediaImages(query);
  return images.length > 0 || !lastImageId ? images : fetchPhotos({ ...query, after: lastImageId });
}

/** Without a token there is no access. What stands for photos that can't be read is up to the network. */
async function readNetwork(query: NetworkQuery, unreadable?: MediaItem[]) {
  if (!query.accessToken) return undefined;
  try {
    return await fetchPhotos(query);
  } catch (error) {
    logError(error);
    return unreadable;
  }
}

export const instagram: PhotoSource = {
  title: text(texts.instagram),
  accessLabel: text(texts.connectInstagram),
  requestAccess: async ({ showModal }) => {
    const isSameVisit = rememberVisit();
    const code = await showModal(InstagramLogin).catch(noop);
    const accessToken = code && (await fetchAccessToken(code));
    if (accessToken && isSameVisit()) await setInstagramAccessToken(accessToken);
  },
  // The token may have run out, so the shopper is asked to connect again.
  readPhotos: async () => readNetwork({ social: 'instagram', accessToken: await getInstagramAccessToken() }),
  disconnect: async () => {
    // Else the network would let the same shopper in again without a question.
    await clearAll().catch(logError);
    await setInstagramAccessToken('');
  },
};

export const facebook: PhotoSource = {
  title: text(texts.facebook),
  accessLabel: text(texts.connectFacebook),
  requestAccess: async () => {
    const isSameVisit = rememberVisit();
    await social.logIn(env.app.curalate.facebook.scopes);
    const accessToken = await social.getAccessToken();
    // It keeps the token, too.
    if (!isSameVisit()) return social.logOut();
    if (accessToken) await setFacebookCredToken(accessToken);
  },
  readPhotos: async () =>
    readNetwork({ social: 'facebook', accessToken: await getFacebookAccessToken() }, []),
  disconnect: async () => {
    social.logOut();
    await setFacebookCredToken('');
  },
};
