import { builderBlocks } from '@framework/builder-engagement/blocks';
import { builderEdition, STORY_SCREEN } from '@framework/builder-engagement/edition';
import { bindProps } from '@framework/components/bind-props';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { blocks } from '@framework/engagement/blocks/registry';
import type { BlockAction, BlockRecord, StoryRecord } from '@framework/engagement/records';
import { EngagementComp } from '@framework/engagement/renderer/EngagementComp';
import type { ScreenProps } from '@framework/engagement/renderer/screen';
import { alert } from '@platform/alert';
import { pop, push, registerComponent, showModal } from '@platform/navigation';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { StoryScreen } from './StoryScreen';

const tell = ({ type, value }: BlockAction) => alert(`${type}: ${value}`);

/** A screen that says what a press has asked it for, and opens stories. */
export const screenIn = (edition: BlockEdition) =>
  bindProps(EngagementComp, {
    kit: {
      edition,
      blocks: edition === builderEdition ? builderBlocks : blocks,
      actions: { 'deep-link': tell, 'blog-url': tell },
      portalComponents: { example: () => <Text>A part of the app</Text> },
      api: { setProfileAttributes: async () => true },
      handleNavigateToPost: ({ json, postId: id, title: name }) =>
        void push(undefined, {
          name: STORY_SCREEN,
          options: { topBar: { visible: false } },
          passProps: { json, id, name, backButton: true },
        }),
      handleBackPress: () => void pop(),
    },
    navigator: { push: (layout) => push(undefined, layout), showModal, pop: () => pop() },
  });

const editions = {
  'in the feed': screenIn(feedEdition),
  "in the builder's package": screenIn(builderEdition),
};

registerComponent(STORY_SCREEN, () => bindProps(StoryScreen, { Story: editions['in the feed'] }));

/** Content of any kind, in the feed and beside it in the builder's package. */
export const screensInBoth = (json: StoryRecord, props?: Partial<ScreenProps>): Record<string, ReactNode> =>
  Object.fromEntries(
    Object.entries(editions).map(([name, Screen]) => [name, <Screen key={name} json={json} {...props} />]),
  );

/** How blocks look, and what their presses do. */
export const inBothEditions = (...private_blocks: BlockRecord[]): Record<string, ReactNode> =>
  screensInBoth({ private_blocks }, { noScrollView: true });

/** The same of blocks that the builder's package doesn't have. */
export function inFeed(...private_blocks: BlockRecord[]): Record<string, ReactNode> {
  const Feed = editions['in the feed'];
  return { 'in the feed': <Feed json={{ private_blocks }} noScrollView /> };
}
