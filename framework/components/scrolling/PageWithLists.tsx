import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { countFromContent } from './count-from-content';

/** Scrolls as a whole, like any page, but a list in it still draws only what is near the screen. */
export const PageWithLists = ({ children }: { children: ReactNode }) => (
  <FlatList
    ref={countFromContent}
    // Lists follow one that they stand in. A plain scroll view would have them drawn to their ends.
    data={[]}
    renderItem={undefined}
    ListHeaderComponent={<View style={styles.content}>{children}</View>}
    ListHeaderComponentStyle={styles.content}
    contentContainerStyle={styles.content}
  />
);

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
