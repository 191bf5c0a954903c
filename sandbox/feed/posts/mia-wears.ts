/*
 * Lets a teacher recommend a pair of leggings, in the manner of a social post. The contents are
 * named slots rather than a list of blocks: a round picture, a name, a quote, a large picture, a
 * share button and a link to the product.
 */
import { arrowLink, aside, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The share address and the deep link both name LG406_BLK, in two different forms, so change them
 * together. The radius of 22 is half of the 44 by 44 picture, which makes it a circle. The Date
 * slot holds words here, not a date.
 */
export const post: Post = {
  title: 'What Mia teaches in',
  tags: ['discover'],
  place: 90,
  content: {
    private_type: 'SimpleCard',
    containerStyle: { ...aside, paddingTop: 28, paddingBottom: 28 },
    contents: {
      Avatar: {
        source: { uri: '/images/products/SB102_BLK_1_front.jpg?sw=200' },
        imageStyle: { width: 44, height: 44, borderRadius: 22 },
      },
      Username: {
        text: 'Mia, Pilates in Perth',
        textStyle: { ...text, lineHeight: 22, fontFamily: 'Gotham-Medium' },
      },
      Date: { text: 'teaches in Contour', textStyle: { ...text, fontSize: 14, lineHeight: 20 } },
      Text: {
        text: 'Six classes a day, and these leggings have not moved once. I have stopped asking how.',
        containerStyle: { marginTop: 16, marginBottom: 16 },
        textStyle: text,
      },
      Image: {
        source: { uri: '/images/banners/contour.jpg?sw=1000' },
        accessibilityLabel: 'Bras and leggings of the Contour range',
        useRatio: true,
        ratio: 1.667,
      },
      Share: {
        message: 'The leggings that stay up',
        url: '/LG406_BLK.html',
        containerStyle: { width: 40, paddingLeft: 0 },
      },
      CTA: {
        ...arrowLink,
        text: 'Her leggings',
        actions: { type: 'deep-link', value: '/shop/product/LG406_BLK' },
      },
    },
  },
};
