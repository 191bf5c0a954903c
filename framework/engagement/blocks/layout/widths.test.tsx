/*
 * Checks how wide pictures come out when layouts are nested in a card. Each case goes through the
 * whole renderer as JSON, so the widths depend on what every box on the way passes on to the
 * blocks inside it. A change to how room is subtracted shows up here as a different number.
 */
import type { BlockRecord } from '@framework/engagement/records';
import { withEngagement } from '@framework/engagement/renderer/with-engagement';
import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';

const Screen = withEngagement({});
/**
 * The card's margins of 8 at each side leave 359 of the 375, and a block with paddings of 16 at
 * each side leaves 327 of those.
 */
const phone = { width: 375, height: 812, scale: 3, fontScale: 1 };
Dimensions.set({ window: phone, screen: phone });

const picture = (accessibilityLabel: string): BlockRecord => ({
  private_type: 'Image',
  source: { uri: '/picture.jpg' },
  useRatio: true,
  ratio: 1,
  accessibilityLabel,
});
const aside = { paddingLeft: 16, paddingRight: 16 };
const one = [picture('one')];
const two = [picture('one'), picture('other')];

// A case holds its name, the expected widths in the order in which the pictures are drawn, and the
// block to put into the card. With less room, 300 without the 20 between and the card's 16 gives
// 264. Side by side, two pictures share 327, which gives 163.5 each.
test.each<[string, number[], BlockRecord]>([
  [
    'in a FlexView',
    // Of its columns of 218 and 109, which have already left out the same 48.
    [170, 61],
    {
      private_type: 'FlexView',
      containerStyle: aside,
      contents: {
        left: { options: { flex: 2 }, items: one },
        right: { options: { flex: 1 }, items: [picture('other')] },
      },
    },
  ],
  ['in a Container', [327], { private_type: 'Container', containerStyle: aside, items: one }],
  [
    'in a Container with less room',
    [264],
    { private_type: 'Container', parentWidth: 300, spaceBetween: 20, items: one },
  ],
  [
    'in a Container on a slide',
    [359],
    {
      private_type: 'ImageCarouselV2',
      items: [{ private_type: 'Container', spaceBetween: 20, items: one }],
    },
  ],
  [
    'in cards on slides',
    [327, 327],
    {
      private_type: 'ImageCarouselV2',
      items: [
        { private_type: 'Card', containerStyle: aside, private_blocks: one },
        { private_type: 'SimpleCard', containerStyle: aside, contents: { Image: picture('other') } },
      ],
    },
  ],
  ['side by side', [163.5, 163.5], { private_type: 'SideBySideImages', containerStyle: aside, items: two }],
  [
    'over a text',
    [327],
    { private_type: 'ImageWithText', containerStyle: aside, contents: { Image: picture('one') } },
  ],
])(
  'on a phone 375 wide, in a card with margins, pictures %s are as wide as %j',
  async (_case, widths, block) => {
    const card = {
      private_type: 'Card',
      containerStyle: { marginLeft: 8, marginRight: 8 },
      private_blocks: [block],
    };
    await render(<Screen json={{ private_blocks: [card] }} />);
    // The style of an image may be a nested list, so it is flattened before its width is read.
    const shown = screen.getAllByLabelText(/one|other/).map((image) => StyleSheet.flatten(image.props.style));
    expect(shown.map(({ width }) => width)).toEqual(widths);
  },
);
