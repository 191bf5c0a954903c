/*
 * Draws single blocks on the builder's screen, presses 'Go' and looks at where the press comes
 * out: at the system's Linking, at the navigator handed in as a prop, or at the history of the
 * app's router. The tests share one screen component, made without a service, so what they show
 * comes from the json that pressGo wraps in a feed.
 */
import { TLRouter } from '@framework/app-shell/router';
import { viewStory } from '@framework/engagement/events';
import type { BlockRecord } from '@framework/engagement/records';
import { press } from '@platform/in-tests';
import type { Layout } from '@platform/navigation';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Linking } from 'react-native';
import { withEngagement } from './with-engagement';

const Screen = withEngagement(undefined);

async function pressGo(block: BlockRecord, props?: Partial<ComponentProps<typeof Screen>>) {
  await render(<Screen json={{ private_type: 'feed', private_blocks: [block] }} {...props} />);
  await userEvent.press(screen.getByText('Go'));
}

test('a link is left to the system, which hears where it has stood', async () => {
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  for (const link of ['solvane://bag', 'solvane://shop?size=8']) {
    await pressGo({ private_type: 'Text', text: 'Go', link });
    // The system is asked about the link as it was written; the added parameter appears only in
    // the address that is opened. Waiting here lets each link get that far before the next one is
    // rendered.
    await waitFor(() => expect(canOpen).toHaveBeenLastCalledWith(link));
  }
  // The parameter follows a '?' if the link has no query and an '&' if it has one. Flattening the
  // calls also checks that each link is opened once, in the order of the presses.
  await waitFor(() =>
    expect(open.mock.calls.flat()).toEqual([
      'solvane://bag?engagementDeeplink=true',
      'solvane://shop?size=8&engagementDeeplink=true',
    ]),
  );
});

test.each([
  ['its own name', 'Summer', 'Summer'],
  ['that of the post around it', undefined, 'The post'],
])('a card opens its story under %s, and the feed of the app counts nothing', async (_case, name, title) => {
  const heard = jest.fn();
  viewStory.subscribe(heard);
  const navigator = { push: jest.fn(async () => ''), showModal: jest.fn(), pop: jest.fn() };
  const story = { private_type: 'story' };
  const card = {
    private_type: 'Card',
    id: 'p1',
    name,
    story,
    private_blocks: [{ private_type: 'Text', text: 'Go' }],
  };
  // The name given here belongs to the post. It becomes the title only in the row where the card's
  // own name is undefined.
  await pressGo(card, { name: 'The post', navigator });
  expect(navigator.push.mock.calls).toEqual([
    [
      {
        component: {
          name: 'EngagementComp',
          options: { topBar: { visible: false } },
          passProps: { json: story, backButton: true, name: title, id: 'p1' },
        },
      },
    ],
  ]);
  // Exactly one event is expected. The negated matcher refuses a contentType with any value, while
  // null or undefined would pass like a missing one.
  expect(heard.mock.calls).toEqual([[expect.not.objectContaining({ contentType: expect.anything() })]]);
});

/** All that a host has to bring. */
class Navigator {
  /**
   * The methods below note each call here and return undefined, unlike the push of the mock above,
   * which resolves to a string. They read this.asked, so they must be called on the navigator
   * itself: detached from it, they would throw.
   */
  readonly asked: string[] = [];
  push(layout: Layout) {
    this.asked.push(`push ${JSON.stringify(layout)}`);
  }
  showModal(layout: Layout) {
    this.asked.push(`showModal ${JSON.stringify(layout)}`);
  }
  pop() {
    this.asked.push('pop');
  }
}

const text = { private_type: 'Text', text: 'Go' };
const address = 'https://solvane.example/article';

test.each<[string, BlockRecord, RegExp]>([
  [
    'a story',
    { private_type: 'Card', story: { private_type: 'story' }, private_blocks: [text] },
    /^push .*Comp/,
  ],
  [
    'an article',
    { private_type: 'CTA', text: 'Go', actions: { type: 'blog-url', value: address } },
    /^push .*Web/,
  ],
  [
    'a page',
    { private_type: 'CTA', text: 'Go', actions: { type: 'web-url', value: address } },
    /^showModal .*Web/,
  ],
])('a navigator that answers nothing opens %s, and leaves the screen', async (_, block, opened) => {
  const navigator = new Navigator();
  await pressGo(block, { navigator, backButton: true });
  await waitFor(() => expect(navigator.asked).toEqual([expect.stringMatching(opened)]));
  await press('Back');
  // The first entry is the opening that was matched above, the second is what the press on 'Back'
  // asked for. If the missing answer had blocked the screen, there would still be one.
  expect(navigator.asked).toHaveLength(2);
});

test.each([
  ['/', '/p%201'],
  ['/discover', '/discover/p%201'],
])('stories that are found at %s open at %s', async (discoverPath, path) => {
  const open = jest.spyOn(new TLRouter([], {}).history, 'open').mockResolvedValue();
  const story = { private_type: 'story' };
  // No navigator is passed, and the story goes through the router's history instead. The id 'p 1'
  // is encoded as 'p%201' and joined to discoverPath with a single slash, so '/' gives '/p%201'
  // and not '//p%201'.
  await pressGo({ private_type: 'Card', id: 'p 1', story, private_blocks: [text] }, { discoverPath });
  expect(open).toHaveBeenCalledWith(path, expect.objectContaining({ json: story }));
});
