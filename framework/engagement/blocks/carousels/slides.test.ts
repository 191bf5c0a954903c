/*
 * Checks the helpers that prepare records before they become slides: the text that leads on, the
 * common shape of pictures, and the pairs.
 */
import type { BlockRecord } from '@framework/engagement/records';
import { inPairs, shapeAlike, type ViewMore, viewMoreSlide } from './slides';

/**
 * The ratio is a string on purpose of the cases below: it is turned into a number for the height,
 * 274 / 2 = 137, but `shapeAlike` passes it on as it is.
 */
const picture = { private_type: 'Image', ratio: '2' };
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const style = { height: 40 };

// Just `true` itself enables the text. Without a first picture the ratio falls back to 1, so the
// height equals the width of 274. A `containerStyle` of its own replaces the default whole,
// centring included.
test.each<[string, ViewMore | undefined, items: BlockRecord[], expected: BlockRecord[]]>([
  ['none', undefined, [picture], []],
  ['one that is not quite enabled', { enabled: 'true' as never, text: 'More' }, [picture], []],
  [
    'one as high as the first picture',
    { enabled: true, text: 'More' },
    [picture, { ratio: 1 }],
    [{ private_type: 'Text', text: 'More', containerStyle: { ...middle, height: 137 } }],
  ],
  [
    'one beside nothing',
    { enabled: true },
    [],
    [{ private_type: 'Text', containerStyle: { ...middle, height: 274 } }],
  ],
  [
    'one with a look of its own',
    { enabled: true, containerStyle: style },
    [picture],
    [{ private_type: 'Text', containerStyle: style }],
  ],
])('of slides that lead on there is %s', (_case, viewMore, items, expected) => {
  expect(viewMoreSlide(viewMore, items, 274)).toEqual(expected);
});

test('pictures that are shaped alike are all as wide as their slides', () => {
  // The second picture loses its `fixedWidth` and takes the ratio of the first in place of its
  // own.
  expect(shapeAlike([picture, { ratio: 1, fixedWidth: 100 }])).toEqual([
    { ...picture, useRatio: true },
    { ratio: '2', useRatio: true },
  ]);
});

test('the last of an odd number of blocks has a slide of its own', () => {
  expect(inPairs([1, 2, 3, 4, 5])).toEqual([[1, 2], [3, 4], [5]]);
});
