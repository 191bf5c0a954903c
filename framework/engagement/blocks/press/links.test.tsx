/*
 * Presses a block inside a card on a whole screen, and looks at which handler of the screen hears
 * of it. A block with a link must reach `handleDeepLink` alone; the same block without one must
 * let the press through to the card, which opens its story.
 */
import type { BlockRecord } from '@framework/engagement/records';
import { withEngagement } from '@framework/engagement/renderer/with-engagement';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

const Screen = withEngagement({});

async function pressInCard(block: BlockRecord) {
  // The card has no action and its story no `html`, so a press on it can only open the story
  // itself.
  const card = { private_type: 'Card', id: 'p1', story: { private_type: 'story' }, private_blocks: [block] };
  const handlers = { handleDeepLink: jest.fn(), handleNavigateToPost: jest.fn() };
  await render(<Screen json={{ private_blocks: [card] }} {...handlers} />);
  await userEvent.press(screen.getByText('Go'));
  return handlers;
}

// Each block has to show the text "Go", since the press finds it by that.
test.each<[string, (link?: string) => BlockRecord]>([
  ['IconText', (link) => ({ link, contents: { Text: { text: 'Go' } } })],
  ['TitleWithLink', (link) => ({ contents: { TextLink: { enabled: true, text: 'Go', link } } })],
  ['ImageGrid', (link) => ({ items: [{ link, showText: true, header: { value: 'Go' } }] })],
])('%s follows its link, and leaves a press to its card where it has none', async (private_type, fields) => {
  const linked = await pressInCard({ private_type, ...fields('/own') });
  const { handleDeepLink } = linked;
  await waitFor(() => expect(handleDeepLink).toHaveBeenCalledWith(expect.objectContaining({ url: '/own' })));
  expect(linked.handleNavigateToPost).not.toHaveBeenCalled();

  // A second render with new handlers, so the press on the linked block can't count here.
  const { handleNavigateToPost } = await pressInCard({ private_type, ...fields() });
  expect(handleNavigateToPost).toHaveBeenCalledWith(expect.objectContaining({ postId: 'p1' }));
});
