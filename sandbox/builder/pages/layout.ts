/*
 * Describes a page of nested rows and columns: three numbered layers, two pictures side by side, a
 * button and a line of text. The same column style is used for the words of a layer and for the
 * pictures, so each fills the width that its row has left.
 */
import type { Page, Part } from '../page.ts';
import { button, picture, signature, stack, words } from '../parts.ts';

/**
 * In a row of two such columns each gets half of what the gap leaves.
 */
const column = { flex: 1, gap: 8 };

/**
 * The fixed width of the number makes the words of all layers start at the same place. The top
 * margin keeps the layers apart, as the stack around them sets no gap.
 */
const layer = (number: string, name: string, text: string): Part =>
  stack(
    { flexDirection: 'row', gap: 16, marginTop: 24 },
    words('Headline', number, { style: { width: 36 } }),
    stack(column, words('Title', name), words('Text', text)),
  );

/**
 * The fragment groups the layers without a style of its own. What is in `lost` isn't among the
 * `parts`.
 */
export const page: Page = {
  path: '/demo/layout',
  name: 'Three layers for cold starts',
  about: 'Texts and pictures side by side and inside each other.',
  root: { contentContainerStyle: { backgroundColor: '#F9F7F7' } },
  parts: [
    stack({ padding: 20 }, words('Headline', 'Dress like an onion', { isHeading: true }), {
      type: 'Fragment',
      parts: [
        layer('1', 'Close to the skin', 'A fitted tank that dries before you are home.'),
        layer('2', 'Warm', 'A long sleeve with room for a breath between the layers.'),
        layer('3', 'Against the wind', 'A jacket that goes into its own pocket once the sun is up.'),
      ],
    }),
    stack(
      { flexDirection: 'row', gap: 8, paddingHorizontal: 20 },
      stack(column, picture('products/TK201_BLK_1_front', 'A black tank', { ratio: 2 / 3 })),
      stack(column, picture('products/TP303_SKY_1_front', 'A light blue tee', { ratio: 2 / 3 })),
    ),
    stack({ padding: 20 }, button('See all layers', { onPress: { open: '/shop/pindex/clothing-tops' } })),
    // Drawn by the app itself, in another version than the editors have elsewhere.
    {
      type: 'SerializableTextVNext',
      props: {
        text: 'Wash cold, and let the air do the rest.',
        style: { marginHorizontal: 20, fontFamily: 'Gotham-Medium', fontSize: 16, color: '#333132' },
      },
    },
    signature,
  ],
  lost: [words('Headline', 'Nobody reads this')],
};
