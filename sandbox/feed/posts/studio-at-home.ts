/*
 * Builds a discover post in two layers: a short card with a picture and a headline, and under its
 * story key the longer read with a shopping list, a button, a product hint and a share block. Both
 * layers open with the same picture object, and the list rows come from one helper that derives
 * picture and link from a product id. The headline is a literal of its own in the post title, the
 * card, the story and the share title, so a new wording has to go into all four.
 */
import { aside, button, eyebrow, headline, link, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The product id goes into both paths as it is: 'AC804_SGE' gives the thumbnail
 * /images/products/AC804_SGE_1_front.jpg?sw=120 and the link /shop/product/AC804_SGE. An id
 * therefore needs a front picture with exactly that file name. A row without a product, such as 'A
 * closed door', is written as a bare text object and bypasses this helper.
 */
const piece = (productId: string, words: string) => ({
  text: words,
  productId,
  thumbnail: {
    source: { uri: `/images/products/${productId}_1_front.jpg?sw=120` },
    customSize: { height: 26 },
  },
  link: { actions: { type: 'deep-link', value: `/shop/product/${productId}` } },
});

/**
 * Card and story hold a reference to this one object, not copies, so an edit here shows in both,
 * and code that changed it in place would change both.
 */
const cover = {
  private_type: 'Image',
  source: { uri: '/images/stories/ridge.jpg?sw=1000' },
  accessibilityLabel: 'Two women on their mats',
  useRatio: true,
  ratio: 0.8,
};

/**
 * In the story's button the spread of button comes first, so that the keys after it win. Its
 * containerStyle replaces the whole one of button, if that has one, rather than adding to it.
 */
export const post: Post = {
  title: 'A studio the size of a rug',
  tags: ['discover'],
  place: 70,
  content: {
    private_type: 'Card',
    containerStyle: { paddingBottom: 32 },
    private_blocks: [
      cover,
      {
        private_type: 'Text',
        text: 'A studio the size of a rug',
        accessibilityRole: 'header',
        containerStyle: { ...aside, marginTop: 24 },
        textStyle: headline,
        subtitle: {
          text: 'Everything you need fits between the sofa and the wall.',
          containerStyle: { marginTop: 8 },
          textStyle: text,
        },
      },
    ],
    story: {
      private_type: 'story',
      private_blocks: [
        cover,
        {
          private_type: 'Text',
          text: 'A studio the size of a rug',
          accessibilityRole: 'header',
          containerStyle: { ...aside, marginTop: 28 },
          textStyle: headline,
        },
        {
          private_type: 'Text',
          text: 'Roll it out, and it is there. Roll it up, and it is a living room again. This is the whole list.',
          containerStyle: { ...aside, marginTop: 12, marginBottom: 24 },
          textStyle: text,
        },
        {
          private_type: 'RecipeList',
          containerStyle: aside,
          textStyle: text,
          items: [
            piece('AC804_SGE', 'A mat that stays where you put it'),
            piece('AC803_TEA', 'A bottle, within reach of child’s pose'),
            piece('AC802_WHT', 'Socks, for the part with the blanket'),
            piece('AC805_OAT', 'A bag, so that none of it is on the floor'),
            { text: 'A closed door' },
          ],
        },
        {
          ...button,
          private_type: 'ShopIngredients',
          text: 'SHOP THE LIST',
          icon: { type: 'rightArrow', iconStyle: { tintColor: '#fff' } },
          containerStyle: { ...aside, marginTop: 16 },
          actions: { type: 'deep-link', value: '/shop/pindex/accessories?' },
        },
        {
          private_type: 'Divider',
          containerStyle: { ...aside, paddingVertical: 32 },
          options: { thickness: 1, color: '#E5E2E2' },
        },
        {
          private_type: 'TextWithIcon',
          containerStyle: aside,
          contents: {
            Image: {
              source: { uri: '/images/products/TP309_GRM_1_front.jpg?sw=200' },
              ratio: 0.75,
              iconWidth: 72,
              iconSpacing: 20,
            },
            Title: { text: 'And for afterwards', textStyle: eyebrow },
            Subtitle: {
              text: 'A Drift sweatshirt, for lying down in earnest.',
              link: '/shop/product/TP309_GRM',
              containerStyle: { marginTop: 4 },
              textStyle: link,
            },
          },
        },
        {
          private_type: 'Share',
          containerStyle: { alignSelf: 'center', marginTop: 24, marginBottom: 32 },
          shareTitle: 'A studio the size of a rug',
          message: 'All you need for a studio at home:',
          url: 'https://solvane.example/discover/studio-at-home',
        },
      ],
    },
  },
};
