import type { BlockKey } from '@framework/engagement/blocks/keys';
import type { Block, Blocks } from '@framework/engagement/blocks/nesting/nested';
import { blocks } from '@framework/engagement/blocks/registry';
import type { ComponentType } from 'react';
import { RoundedImageCard } from './RoundedImageCard';

/** What only the app's feed can show. */
const feedOnly: readonly BlockKey[] = [
  'BravixContent',
  'ComponentRow',
  'FlexView',
  'InteractiveCountdown',
  'InteractivePoll',
  'InteractiveQuiz',
  'InteractiveLike',
  'InteractiveShare',
];

const own: Partial<Record<BlockKey, ComponentType<never>>> = { RoundedImageCard };

/** What draws each type of record in the builder's package. */
export const builderBlocks: Blocks = new Map(
  [...blocks, ...Object.entries(own as Record<string, Block>)].filter(
    ([key]) => !feedOnly.some((one) => one === key),
  ),
);
