import { builderEdition } from '@framework/builder-engagement/edition';
import { bindProps } from '@framework/components/bind-props';
import type { BlockEdition } from '@framework/engagement/blocks/edition';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { blocks } from '@framework/engagement/blocks/registry';
import type { BlockAction, BlockRecord } from '@framework/engagement/records';
import { EngagementComp } from '@framework/engagement/renderer/EngagementComp';
import { alert } from '@platform/alert';
import type { ReactNode } from 'react';
import { Text } from 'react-native';

const tell = ({ type, value }: BlockAction) => alert(`${type}: ${value}`);
const openStory = async () => alert('Its story');

/** A screen that says what a press has asked it for. */
const screenIn = (edition: BlockEdition) =>
  bindProps(EngagementComp, {
    kit: {
      edition,
      blocks,
      actions: { 'deep-link': tell, 'blog-url': tell },
      handleNavigateToPost: openStory,
      portalComponents: { example: () => <Text>A part of the app</Text> },
    },
    navigator: { push: openStory, showModal: openStory, pop: openStory },
    noScrollView: true,
  });

const editions = {
  'in the feed': screenIn(feedEdition),
  "in the builder's package": screenIn(builderEdition),
};

/** How content looks, and what its presses do, in the feed and beside it in the builder's package. */
export const inBothEditions = (...private_blocks: BlockRecord[]): Record<string, ReactNode> =>
  Object.fromEntries(
    Object.entries(editions).map(([name, Screen]) => [name, <Screen key={name} json={{ private_blocks }} />]),
  );
