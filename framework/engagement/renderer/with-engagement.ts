import { feedEdition } from '@framework/engagement/blocks/feed-edition';
import { blocks } from '@framework/engagement/blocks/registry';
import { feedTypeOf } from '@framework/engagement/records';
import { isWebPage } from '@framework/engagement/web-page';
import { withoutUndefined } from '@framework/without-undefined';
import type { ComponentType } from 'react';
import { createRenderer, type RendererOptions } from './create-renderer';
import type { ScreenKit, ScreenProps } from './screen';

export type FeedScreenOptions = Omit<RendererOptions, 'edition' | 'blocks' | 'actions'>;

const openPage: ScreenKit['actions'][string] = ({ value }, { handleWebPage }) => {
  if (isWebPage(value)) handleWebPage?.(value);
};

/** What the feed does with the actions of its content, besides what every device does with them. */
const actions: ScreenKit['actions'] = {
  'deep-link': ({ value: url = '', id: postId, name: postTitle, tag }, { handleDeepLink, json }) =>
    handleDeepLink?.({
      ...withoutUndefined({ postId, postTitle, tag }),
      componentTag: tag ?? '',
      feedType: feedTypeOf(json),
      url,
    }),
  'blog-url': openPage,
  'web-url': openPage,
};

/** The screens of a feed. */
export const withEngagement = (options: FeedScreenOptions): ComponentType<ScreenProps> =>
  createRenderer({ ...options, edition: feedEdition, blocks, actions });
