/*
 * Announces a weekly run on an event card and tells more in a story with a film, a text, the
 * event's details, a shop button and an invitation to share. Day, time and place are constants
 * used by both the card and the story's event block, so the two agree.
 */
import { arrowLink, aside, button, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The day, the hour and the beach are also written out in the share message, and Saturday in the
 * titles too, so a change here has to be made there by hand.
 */
const day = 'Every Saturday';
const time = '6.30 am, rain or shine';
/**
 * A text for the event, not to be confused with the numeric place of the post below, which is set
 * apart from it.
 */
const place = 'Bondi Beach, at the north end';

/**
 * The card's link has an action of type 'story' with no value, unlike the deep links, which name a
 * path; the story stands next to the contents in the same object. Its containerStyle replaces any
 * that arrowLink brings. In the story the event takes its details as plain values under eventInfo,
 * where the card has a styled slot for each.
 */
export const post: Post = {
  title: 'The Saturday run club',
  tags: ['discover'],
  place: 80,
  content: {
    private_type: 'EventCard',
    containerStyle: { minHeight: 210, paddingTop: 36, paddingRight: 20, paddingBottom: 36 },
    contents: {
      Image: {
        source: { uri: '/images/stories/tempo.jpg?sw=400' },
        accessibilityLabel: 'Outfits for running',
        imageStyle: { width: 100, height: 125 },
      },
      Title: {
        text: 'Run with us',
        accessibilityRole: 'header',
        containerStyle: { marginBottom: 8 },
        textStyle: headline,
      },
      When: { textDate: day, textTime: time, textStyle: { ...text, fontSize: 14, lineHeight: 18 } },
      Where: { text: place, textStyle: { ...text, fontSize: 14, lineHeight: 18 } },
      CTA: {
        ...arrowLink,
        text: 'What to bring',
        containerStyle: { justifyContent: 'flex-start' },
        actions: { type: 'story' },
      },
    },
    story: {
      private_type: 'story',
      private_blocks: [
        {
          private_type: 'Video',
          source: { src: '/films/tempo.mp4', ratio: 0.8 },
          accessibilityLabel: 'Outfits for running, up close',
        },
        {
          private_type: 'Text',
          text: 'The Saturday run club',
          accessibilityRole: 'header',
          containerStyle: { ...aside, marginTop: 28 },
          textStyle: headline,
        },
        {
          private_type: 'Text',
          text: 'Five kilometres at the speed of a good conversation. Nobody is timed, nobody is left behind, and the last one buys nothing at all: coffee is on us.',
          containerStyle: { ...aside, marginTop: 12, marginBottom: 32 },
          textStyle: text,
        },
        {
          private_type: 'Event',
          containerStyle: aside,
          eventInfo: {
            when: { textDate: day, textTime: time },
            where: place,
            why: 'Because the sea looks best when you have earned it',
          },
          titleStyle: { ...eyebrow, fontWeight: 'normal' },
          textStyle: text,
        },
        {
          ...button,
          private_type: 'CTA',
          text: 'SHOP FOR THE RUN',
          containerStyle: { ...aside, ...button.containerStyle },
          actions: { type: 'deep-link', value: '/shop/pindex/collection-tempo' },
        },
        {
          private_type: 'Share',
          accessibilityLabel: 'Invite a friend',
          containerStyle: { alignSelf: 'center', marginVertical: 24 },
          message: 'Run with me on Saturday? 6.30 am at Bondi Beach, coffee after.',
          url: '/about-us.html',
        },
      ],
    },
  },
};
