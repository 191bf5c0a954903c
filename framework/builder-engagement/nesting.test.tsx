import { type BlockEdition, EditionContext } from '@framework/engagement/blocks/edition';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { blockKeys } from '@framework/engagement/blocks/keys';
import { BlocksContext, drawNestedList, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { SlotName } from '@framework/engagement/blocks/nesting/slots';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { render } from '@testing-library/react-native';
import { builderEdition } from './edition';

/** What the blocks in such a place are given, by their names; each type of block is there once, with a Text in it. */
async function fill(slotName: SlotName, edition = feedEdition, props?: BlockProps) {
  const given: Record<string, BlockProps> = {};
  // Returning the children lets the nested Text be drawn and noted too; a block that its place
  // refuses leaves no entry at all.
  const Block = ({ children, ...own }: BlockProps) => {
    given[own.id ?? ''] = own;
    return children;
  };
  const Around = () => {
    const slot = useSlot(slotName, props);
    // The id of the outer record is its type, that of the Text inside it has "in " before it, so
    // the two levels stay apart in the notes.
    const records = blockKeys.map((key) => {
      const inner = { private_type: 'Text', id: `in ${key}` };
      return { private_type: key, id: key, private_blocks: [inner] };
    });
    return drawNestedList(records, slot);
  };
  await render(
    <EditionContext value={edition}>
      <BlocksContext value={new Map(blockKeys.map((key) => [key, Block]))}>
        <Around />
      </BlocksContext>
    </EditionContext>,
  );
  return given;
}

test.each<[SlotName, feed: number, builder: number]>([
  ['Container', 47, 49],
  ['overlay', 42, 49],
  ['banner', 42, 49],
  ['ComponentRow', 6, 6],
  ['FlexView', 14, 14],
  ['CustomCarousel', 6, 6],
  ['SideBySideImages', 2, 2],
  ['slide', 49, 49],
])(
  'of all types of blocks, a place called %s takes %i in the feed and %i in the builder',
  async (slot, ...counts) => {
    // Leaves out the inner Texts, which would otherwise be counted along with the blocks around
    // them.
    const countIn = async (edition: BlockEdition) =>
      Object.keys(await fill(slot, edition)).filter((name) => !name.startsWith('in ')).length;
    expect([await countIn(feedEdition), await countIn(builderEdition)]).toEqual(counts);
  },
);

test('a layout hands on what the screen gave it, a picture only the room that it takes', async () => {
  // The paddings of both styles add up, 20 + 10 = 30, and sides that nobody has set become 0. The
  // height of 5 belongs to the box itself and is not handed on.
  const box = { cardContainerStyle: { paddingLeft: 20 }, containerStyle: { paddingLeft: 10, height: 5 } };
  const props = { ...box, id: 'box', postId: 'p1', feedType: 'scrollable-feed' };
  const room = { paddingLeft: 30, marginLeft: 0, paddingRight: 0, marginRight: 0 };
  const inLayout = await fill('Container', feedEdition, props);
  expect(inLayout['in Card']).toEqual({
    id: 'in Card',
    postId: 'p1',
    feedType: 'scrollable-feed',
    cardContainerStyle: room,
  });
  // On a picture, postId and feedType stop at the slot, so a Card there gets just its own id and
  // the room.
  const onPicture = await fill('overlay', feedEdition, props);
  expect(onPicture.Card).toEqual({ id: 'Card', cardContainerStyle: room });
});
