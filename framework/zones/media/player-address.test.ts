/*
 * Checks the player's address for films of each site; the host is cut off, so the rows compare
 * only path and settings.
 */
import { playerAddress } from './player-address';

const vimeo = 'https://vimeo.com/76979871';

// All that follows "v=" is kept, "&t=10" included. A YouTube address without it names no film and
// gives an empty text.
test.each([
  ['https://www.youtube.com/watch?v=ABC&t=10', {}, '/embed/ABC&t=10'],
  ['https://www.youtube.com/ABC', {}, ''],
  ['https://www.facebook.com/solvane/videos/2027run', {}, '/video/embed?video_id=2027run'],
  [vimeo, {}, '/video/76979871?'],
  [vimeo, { autoPlay: true }, '/video/76979871?background=1&muted=0'],
  [vimeo, { autoPlay: true, muted: true }, '/video/76979871?background=1&muted=1'],
  [vimeo, { muted: true }, '/video/76979871?&muted=1'],
])('%s with %j is played at %s', (address, settings, path) => {
  expect(playerAddress(address, settings).replace(/^https?:\/\/[^/]+/, '')).toBe(path);
});
