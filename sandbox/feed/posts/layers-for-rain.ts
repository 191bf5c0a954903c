/*
 * Tells how to dress for rain, as a card with a picture and a title, and as a story that goes
 * through three garments. A helper makes a linked row for each garment from its product id. The
 * story then adds a row about socks, built by hand in another block type, and ends in a button to
 * the jackets.
 */
import { aside, button, eyebrow, headline, text } from '../looks.ts';
import type { Block, Post } from '../post.ts';

/**
 * One product id, colour included, gives both the picture and the link: 'TP306_COB' leads to
 * /images/products/TP306_COB_8_garment.jpg?sw=200 and /shop/product/TP306_COB. An id therefore
 * needs a garment picture as well as a product page. The use goes in the small line and the name
 * in the text below it. The return type has each row checked as a Block here, and not just where
 * it is used.
 */
const layer = (id: string, name: string, use: string): Block => ({
  private_type: 'IconText',
  containerStyle: { ...aside, paddingVertical: 16 },
  link: `/shop/product/${id}`,
  contents: {
    Image: {
      source: { uri: `/images/products/${id}_8_garment.jpg?sw=200` },
      ratio: 0.8,
      iconWidth: 72,
      iconSpacing: 20,
    },
    Icon: {},
    Eyebrow: { enabled: true, text: use, textStyle: eyebrow },
    Text: { text: name, containerStyle: { marginTop: 4 }, textStyle: text },
    Divider: { containerStyle: { marginHorizontal: 20 }, options: { thickness: 1, color: '#E5E2E2' } },
  },
});

/**
 * The three layer calls must stay in this order, since their small lines read 'First', 'Then' and
 * 'Last' and the text before them names the layers the same way. The sock row has no link and uses
 * a front view, so it can't come from the helper. The closing button spreads button.containerStyle
 * again because its own containerStyle would otherwise drop it.
 */
export const post: Post = {
  title: 'Three layers, no excuses',
  tags: ['shop-features'],
  place: 10,
  content: {
    private_type: 'Card',
    containerStyle: { paddingBottom: 32 },
    private_blocks: [
      {
        private_type: 'ImageWithText',
        contents: {
          Image: {
            source: { uri: '/images/banners/summit.jpg?sw=1000' },
            accessibilityLabel: 'Three hooded jackets',
            useRatio: true,
            ratio: 1.667,
          },
          Text: {
            text: 'Three layers, no excuses',
            accessibilityRole: 'header',
            containerStyle: { ...aside, marginTop: 24 },
            textStyle: headline,
            subtitle: {
              text: 'How to dress for a forecast that nobody asked for.',
              containerStyle: { marginTop: 8 },
              textStyle: text,
            },
          },
        },
      },
    ],
    story: {
      private_type: 'story',
      private_blocks: [
        {
          private_type: 'Image',
          source: { uri: '/images/stories/summit.jpg?sw=1000' },
          accessibilityLabel: 'Jackets and leggings for cold days',
          useRatio: true,
          ratio: 0.8,
        },
        {
          private_type: 'Text',
          text: 'Three layers, no excuses',
          accessibilityRole: 'header',
          containerStyle: { ...aside, marginTop: 28 },
          textStyle: headline,
        },
        {
          private_type: 'Text',
          text: 'Rain is only a problem for those who wear it. Start with something that dries fast, add something warm, and close the door with a face that water runs off.',
          containerStyle: { ...aside, marginTop: 12, marginBottom: 12 },
          textStyle: text,
        },
        layer('TP306_COB', 'Tempo Long Sleeve Top', 'First, dry'),
        layer('TP309_OAT', 'Drift Crew Sweatshirt', 'Then, warm'),
        layer('JK705_FRN', 'Summit Zip Hoodie', 'Last, sealed'),
        {
          private_type: 'TextWithIcon',
          containerStyle: { ...aside, marginTop: 24 },
          contents: {
            Image: {
              source: { uri: '/images/products/AC802_BLK_1_front.jpg?sw=200' },
              ratio: 0.8,
              iconWidth: 72,
              iconSpacing: 20,
            },
            Title: { text: 'And in your bag', textStyle: eyebrow },
            Subtitle: {
              text: 'Dry socks for the way home. You will thank yourself.',
              containerStyle: { marginTop: 4 },
              textStyle: text,
            },
          },
        },
        {
          ...button,
          private_type: 'CTA',
          text: 'SHOP JACKETS & HOODIES',
          containerStyle: { ...aside, ...button.containerStyle, marginBottom: 40 },
          actions: { type: 'deep-link', value: '/shop/pindex/clothing-jackets' },
        },
      ],
    },
  },
};
