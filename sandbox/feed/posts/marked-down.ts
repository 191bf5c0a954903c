/*
 * Shows six marked-down products in a grid under a heading, for the Australian audience.
 */
import { aside, headline } from '../looks.ts';
import type { Post } from '../post.ts';
import { productLooks, withIds } from '../product-blocks.ts';

/**
 * The shared product looks are spread first, so the grid's own type, style, items and options win.
 * The spread is shallow: options here replaces a whole options object, should productLooks have
 * one, and isn't merged with it.
 */
export const post: Post = {
  title: 'Going, going',
  tags: ['shop-sale'],
  place: 20,
  // The prices are those of Australia.
  audience: { Country: 'AU' },
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 16, paddingBottom: 16 },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Going, going',
        accessibilityRole: 'header',
        containerStyle: { ...aside, paddingBottom: 16 },
        textStyle: headline,
      },
      {
        ...productLooks,
        private_type: 'GridWall',
        containerStyle: aside,
        items: withIds('SB109_RSE', 'LG407_BRY', 'TK206_TEA', 'LG401_CLY', 'SB104_TEA', 'JK702_CRL'),
        options: { spaceBetweenHorizontal: 10, spaceBetweenVertical: 12 },
      },
    ],
  },
};
