import { developmentHost } from '@platform/development-host';

/** Where the sites that keep films have a page for one of them, by the names that content has for the sites. */
const players = {
  youtube: `${process.env.EXPO_PUBLIC_YOUTUBE_URL ?? developmentHost}/embed/`,
  vimeo: `${process.env.EXPO_PUBLIC_VIMEO_URL ?? developmentHost}/video/`,
  facebook: `${process.env.EXPO_PUBLIC_FACEBOOK_URL ?? developmentHost}/video/embed?video_id=`,
};

type Site = keyof typeof players;

const isSite = (name: string): name is Site => Object.hasOwn(players, name);

/** The page on which a site plays one of its films. */
export const playerPage = (site: Site, id: string): string => players[site] + id;

/** The page that plays "youtube://" and the id of a film. Any other address has none. */
export function embedPage(src: string): string | undefined {
  const [, site = '', id = ''] = /^(\w+):\/\/(.+)$/.exec(src) ?? [];
  return isSite(site) ? playerPage(site, id) : undefined;
}
