/*
 * Checks which sources have a player's page, and that a site's name counts just at the start.
 */
import { embedPage } from './embed-page';

test.each([
  ['youtube://ABC', '/embed/ABC'],
  ['vimeo://42', '/video/42'],
  ['facebook://7', '/video/embed?video_id=7'],
  ['https://shop.example/youtube://ABC.mp4', undefined],
  ['javascript://ABC', undefined],
  ['youtube://', undefined],
])('%s is played at %s', (src, path) => {
  // Hosts depend on the environment, so they are cut off before comparing.
  expect(embedPage(src)?.replace(/^https?:\/\/[^/]+/, '')).toBe(path);
});
