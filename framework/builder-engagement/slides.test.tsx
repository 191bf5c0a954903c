/*
 * Puts one slide into a carousel inside a card that links to '/card', presses the text 'Go' on it
 * and collects the links that the deep-link action was asked to follow. Each row of the table runs
 * the same slide through the feed edition and then the builder edition, so the two can be compared
 * side by side.
 */
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { blocks } from '@framework/engagement/blocks/registry';
import type { BlockRecord } from '@framework/engagement/records';
import { createRenderer } from '@framework/engagement/renderer/create-renderer';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { builderEdition } from './edition';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** What a press on a slide asks for that stands in a card with a link. */
async function pressOn(slide: BlockRecord, edition: BlockEdition) {
  const follow = jest.fn();
  const carousel = { private_type: 'ImageCarouselV2', items: [slide] };
  const card = {
    private_type: 'Card',
    actions: { type: 'deep-link', value: '/card' },
    private_blocks: [carousel],
  };
  const Screen = createRenderer({ edition, blocks, actions: { 'deep-link': follow } });
  await render(<Screen json={{ private_blocks: [card] }} />);
  await userEvent.press(screen.getByText('Go'));
  // Timers are fake here, so what the press has scheduled runs only at this call, and the recorded
  // links have to be read after it. Timers set by those timers stay pending.
  await act(() => jest.runOnlyPendingTimers());
  return follow.mock.calls.map(([action]) => action.value);
}

const text = { private_type: 'Text', text: 'Go' };
const button = { private_type: 'CTA', text: 'Go', actions: { type: 'deep-link', value: '/own' } };
const below = { private_type: 'Image', link: '/own', textBelowImage: { enabled: true, items: [text] } };

// An empty list means that the press follows no link at all. In the last row the feed follows the
// card around the picture, '/card', and the builder the picture's own link, '/own'.
test.each<[string, BlockRecord, feed: string[], builder: string[]]>([
  ['the text', text, [], ['/card']],
  ['the button', button, [], ['/card']],
  ['the button in a card', { private_type: 'Card', private_blocks: [button] }, ['/own'], ['/own']],
  ['what is below the linked picture', below, ['/card'], ['/own']],
])(
  'in a card with a link, a press on %s of a slide asks the feed for %j, and the builder for %j',
  async (_case, slide, feed, builder) => {
    expect(await pressOn(slide, feedEdition)).toEqual(feed);
    expect(await pressOn(slide, builderEdition)).toEqual(builder);
  },
);
