/*
 * Runs payloads of a click, a seen post and story answers through prepPlausiblePayload and
 * compares both the renamed fields and the page url built from them.
 */
import { prepPlausiblePayload } from './plausible-payload';

// In the second case name and title both become postTitle; title comes later and wins, so 'A B'
// gives the path part AB.
test.each([
  [
    // A link in a post.
    { postId: 'p1', postTitle: 'Summer Drop', feedType: 'scrollable-feed', url: '/shop', tag: 'hero' },
    { postId: 'p1', postTitle: 'Summer Drop', feedType: 'scrollable-feed', destination: '/shop' },
    '/tessel/scrollable-feed/SummerDrop',
  ],
  [
    // A post that is seen.
    {
      id: 'p1',
      name: 'Old',
      title: 'A B',
      type: 'stacked-feed',
      tags: ['t1'],
      private_blocks: [{}],
      pin: null,
    },
    { postId: 'p1', postTitle: 'A B', feedType: 'stacked-feed', tags: '["t1"]' },
    '/tessel/stacked-feed/AB',
  ],
  [
    { feedType: 'story', segmentationValue: { label: 'Yoga', value: '' } },
    { feedType: 'story', segmentationValue: 'Yoga' },
    '/tessel/story/',
  ],
  [
    { feedType: 'story', segmentationValue: { label: 'Yoga', value: 'yoga' } },
    { feedType: 'story', segmentationValue: 'yoga' },
    '/tessel/story/',
  ],
  [{ feedType: 'story', segmentationValue: false, count: 0 }, { feedType: 'story' }, '/tessel/story/'],
])('of %j is counted %j', (payload, props, url) => {
  // toStrictEqual rejects keys holding undefined, so dropped fields must be absent.
  expect(prepPlausiblePayload(payload)).toStrictEqual({ ...props, url });
});
