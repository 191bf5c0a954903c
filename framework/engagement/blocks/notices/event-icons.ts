import type { ImageSourcePropType } from 'react-native';

/** What there is to know of an event. */
export const eventIcons = {
  when: require('@framework/engagement/assets/when.png'),
  time: require('@framework/engagement/assets/time.png'),
  where: require('@framework/engagement/assets/where.png'),
  why: require('@framework/engagement/assets/why.png'),
} satisfies Record<string, ImageSourcePropType>;
