import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';

/** Its children stand side by side, and may go on beyond the edge of the screen. */
export const HorizontalRow = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />
);
