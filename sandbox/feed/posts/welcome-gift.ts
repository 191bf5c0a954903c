/*
 * Greets readers with a banner that can be dismissed and links to the new arrivals. The amount
 * stands in the title, the text and the code to enter, so a different gift means editing all
 * three.
 */
import { text } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Your first $15',
  tags: ['discover'],
  place: 15,
  content: {
    private_type: 'DismissibleBanner',
    id: 'welcome-gift',
    link: '/shop/pindex/collection-new_arrivals',
    iconColor: 'dark',
    containerStyle: { paddingVertical: 20, paddingLeft: 20, paddingRight: 56, backgroundColor: '#F4E3DC' },
    items: [
      {
        private_type: 'IconText',
        contents: {
          Text: {
            text: 'Your first $15 are on us',
            textStyle: { ...text, fontFamily: 'Gotham-Medium' },
            subtitle: { text: 'Enter WELCOME15 in your bag.', textStyle: text },
          },
        },
      },
    ],
  },
};
