import { playerPage } from '@framework/engagement/blocks/videos/embed-page';

interface PlayerSettings {
  autoPlay?: boolean;
  muted?: boolean;
}

function vimeoSettings({ autoPlay, muted }: PlayerSettings): string {
  if (muted) return `${autoPlay ? 'background=1' : ''}&muted=1`;
  return autoPlay ? 'background=1&muted=0' : '';
}

/** Whether the film is kept by a site that has its own player. */
export const isOfVideoSite = (address: string): boolean => /youtube|vimeo|facebook/.test(address);

/** Where such a site plays the film that stands at an address of its pages. Empty if that names no film. */
export function playerAddress(address: string, settings: PlayerSettings): string {
  const [, watched] = address.split('v=');
  if (address.includes('youtube') && watched !== undefined) return playerPage('youtube', watched);
  const [id = ''] = /\d\w+/.exec(address) ?? [];
  if (address.includes('facebook')) return playerPage('facebook', id);
  if (address.includes('vimeo')) return `${playerPage('vimeo', id)}?${vimeoSettings(settings)}`;
  return '';
}
