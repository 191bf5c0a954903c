import { type SizedSlides, slideSize } from './slide-size';

const options = { itemWidthPercent: 80, itemHorizontalPaddingPercent: 10 };
const sides = (length: number | `${number}`) => ({ paddingLeft: length, marginRight: length }) as const;

test.each<[string, SizedSlides, windowWidth: number, slideWidth: number, gap: number]>([
  ['in a box', { options, containerStyle: sides(16) }, 375, 274, 10],
  ['in a box on a card', { options, containerStyle: sides(16), cardContainerStyle: sides(8) }, 390, 274, 10],
  [
    'in numbers written as texts',
    { options: { itemWidthPercent: '50' }, containerStyle: sides('16') },
    390,
    179,
    0,
  ],
  ['of a record that says nothing', {}, 390, 390, 0],
])('slides %s are as wide as they should be', (_case, carousel, windowWidth, slideWidth, gap) => {
  expect(slideSize(carousel, windowWidth)).toEqual({ slideWidth, gap });
});
