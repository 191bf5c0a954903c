import { bindProps } from '@framework/components/bind-props';
import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import type { Block } from '@framework/engagement/blocks/nesting/nested';
import type { FeedProps } from '@framework/engagement/blocks/props';
import { blocks } from '@framework/engagement/blocks/registry';
import { feedTypeOf, known } from '@framework/engagement/records';
import type { ComponentType } from 'react';
import { EngagementComp } from './EngagementComp';
import type { ScreenHandlers, ScreenKit, ScreenProps } from './screen';

export interface FeedScreenOptions
  extends ScreenHandlers,
    Pick<FeedProps, 'api' | 'bravixEnvironment' | 'portalComponents'> {
  /** Blocks of the app's own, by the keys of those that they replace or add. */
  components?: Record<string, Block>;
}

const openPage: ScreenKit['actions'][string] = ({ value = '' }, { handleWebPage }) => {
  // Content could otherwise name a script, or a file of the device.
  if (/^https?:/i.test(value)) handleWebPage?.(value);
};

/** What the feed does with the actions of its content, besides what every device does with them. */
const actions: ScreenKit['actions'] = {
  'deep-link': ({ value: url = '', id: postId, name: postTitle, tag }, { handleDeepLink, json }) =>
    handleDeepLink?.({
      ...known({ postId, postTitle, tag }),
      componentTag: tag ?? '',
      feedType: feedTypeOf(json),
      url,
    }),
  'blog-url': openPage,
  'web-url': openPage,
};

/** The screens of a feed. */
export function withEngagement({ components, ...options }: FeedScreenOptions): ComponentType<ScreenProps> {
  const kit: ScreenKit = {
    ...options,
    edition: feedEdition,
    blocks,
    components: components && new Map(Object.entries(components)),
    actions,
  };
  return bindProps(EngagementComp, { kit });
}
