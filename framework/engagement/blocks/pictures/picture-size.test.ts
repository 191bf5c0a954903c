/*
 * Checks the size a picture gets from its ratio, its fixed width and the boxes around it, and then
 * how the side spaces of two boxes add up when their styles are merged.
 */
import { mergeCardStyle } from '@framework/engagement/blocks/nesting/card-style';
import { pictureSize, type SizedPicture } from './picture-size';

/**
 * This box takes 32 and the card 16, so 375 leaves 327 and a `parentWidth` of 348 leaves 300. At a
 * ratio of 1.5 the heights are 218 and 200. A fixed width of 100 ignores both boxes.
 */
const box = { paddingLeft: 16, paddingRight: 16 };
const card = { margin: 8 };

test.each<[SizedPicture, ReturnType<typeof pictureSize>]>([
  [{ ratio: 1.5 }, {}],
  [
    { useRatio: true, ratio: 1.5 },
    { width: 327, height: 218 },
  ],
  [
    { useRatio: true, ratio: '1.5', parentWidth: 348 },
    { width: 300, height: 200 },
  ],
  [
    { useRatio: true, fixedWidth: 100, ratio: '2' },
    { width: 100, height: 50, alignSelf: 'center' },
  ],
  [
    { useRatio: true, fixedWidth: 100, fixedAlignment: 'right' },
    { width: 100, alignSelf: 'flex-end' },
  ],
  [{ useRatio: true, ratio: 'wide' }, { width: 327 }],
])('on a phone 375 wide, in a box in a card, the picture %j has the size %j', (picture, size) => {
  expect(pictureSize(picture, 375, [box, undefined, card])).toEqual(size);
});

test('a picture in two boxes leaves out what both take, also where only one of them tells it', () => {
  const merged = mergeCardStyle(
    { paddingLeft: 20, backgroundColor: '#fff' },
    { paddingLeft: 10, marginRight: 5 },
  );
  expect(merged).toEqual({ paddingLeft: 30, marginLeft: 0, paddingRight: 0, marginRight: 5 });
});
