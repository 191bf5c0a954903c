import { registerScreen } from '@framework/builder-engagement/register-screen';
import { STORY_SCREEN, StoryScreen } from '@framework/builder-engagement/StoryScreen';
import { withEngagement as builderScreens } from '@framework/builder-engagement/with-engagement';
import { bindProps } from '@framework/components/bind-props';
import type { BlockRecord, StoryRecord } from '@framework/engagement/records';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { withEngagement as feedScreens } from '@framework/engagement/renderer/with-engagement';
import { alert } from '@platform/alert';
import { pop, push, showModal } from '@platform/navigation';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

const api = { setProfileAttributes: async () => true };

/** Says what a press has asked it for, and opens stories. */
export const FeedScreen = feedScreens({
  api,
  portalComponents: { example: () => <Text>A part of the app</Text> },
  handleDeepLink: ({ url }) => alert(`deep-link: ${url}`),
  handleWebPage: (url) => alert(`web page: ${url}`),
  handleNavigateToPost: ({ json, postId: id, title: name }) =>
    void push(undefined, {
      name: STORY_SCREEN,
      options: { topBar: { visible: false } },
      passProps: { json, id, name, backButton: true },
    }),
});

/** Leaves links to the system, which doesn't know most of those here, and says so. */
const BuilderScreen = bindProps(builderScreens(api), {
  navigator: { push: (layout) => push(undefined, layout), showModal, pop: () => pop() },
});

registerScreen(STORY_SCREEN, bindProps(StoryScreen, { Story: builderScreens(api) }));

/** Content of any kind, in the feed and beside it in the builder's package. */
export const screensInBoth = (
  json: StoryRecord,
  props?: Pick<ScreenProps, 'noScrollView' | 'renderType' | 'navBarTitle'>,
): Record<string, ReactNode> => ({
  'in the feed': <FeedScreen json={json} {...props} />,
  "in the builder's package": <BuilderScreen json={json} {...props} />,
});

/** How blocks look, and what their presses do. */
export const inBothEditions = (...private_blocks: BlockRecord[]): Record<string, ReactNode> =>
  screensInBoth({ private_blocks }, { noScrollView: true });

/** The same of blocks that the builder's package doesn't have. */
export const inFeed = (...private_blocks: BlockRecord[]): Record<string, ReactNode> => ({
  'in the feed': <FeedScreen json={{ private_blocks }} noScrollView />,
});
