/*
 * Counts down to the coming Friday and carries a banner for the new arrivals in its items. The end
 * date is worked out once, when the module loads, and stays the same until it is loaded again.
 */
import { aside, button, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/** New colours come in on Fridays at eight. */
function nextFriday() {
  const date = new Date();
  // The remainder is the number of days to Friday: Sunday (0) gives 5, Thursday (4) gives 1,
  // Saturday (6) gives 6. On a Friday it is 0, which the fallback turns into 7, so the date is
  // never today. setDate rolls over into the next month by itself.
  date.setDate(date.getDate() + ((12 - date.getDay()) % 7 || 7));
  date.setHours(8, 0, 0, 0);
  // Eight o'clock is set in the local time zone, while the string is in UTC: at UTC+10 it reads
  // 22:00 on Thursday.
  return date.toISOString();
}

const box = { ...aside, paddingTop: 32, paddingBottom: 32, backgroundColor: '#FFDFD7' };

export const post: Post = {
  title: 'New colours on Friday',
  tags: ['discover'],
  place: 50,
  content: {
    private_type: 'InteractiveCountdown',
    containerStyle: box,
    endDate: nextFriday(),
    title: { value: 'New colours land in' },
    styles: {
      container: { width: '100%', padding: 0, borderWidth: 0, backgroundColor: 'transparent' },
      title: { ...headline, textAlign: 'center' },
      blockAndTimeRow: { justifyContent: 'center' },
      numberBlock: { width: 40, height: 52, backgroundColor: '#fff' },
      timeSwatch: { ...headline, fontSize: 36, lineHeight: 52 },
      digitSeparator: { height: 52, marginHorizontal: 8 },
      dateLabel: { ...eyebrow, fontSize: 11 },
    },
    items: [
      {
        private_type: 'TextBanner',
        contents: {
          Text: {
            text: 'The new colours are here',
            accessibilityRole: 'header',
            textStyle: headline,
            subtitle: {
              text: 'First in, first worn: some of them are gone by Sunday.',
              containerStyle: { marginTop: 8 },
              textStyle: text,
            },
          },
          CTA: {
            ...button,
            text: 'SEE THEM ALL',
            actions: { type: 'deep-link', value: '/shop/pindex/collection-new_arrivals' },
          },
        },
      },
    ],
  },
};
