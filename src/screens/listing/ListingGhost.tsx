import { StyleSheet, View } from 'react-native';
import { PIPGhost } from './PIPGhost';
import { RefineActionBarGhost } from './RefineActionBarGhost';

/** Holds the place of a listing while it loads. */
export const ListingGhost = () => (
  <View aria-busy style={styles.listing}>
    <RefineActionBarGhost />
    <View style={styles.tiles}>
      <PIPGhost />
      <PIPGhost />
      <PIPGhost />
      <PIPGhost />
    </View>
  </View>
);

const styles = StyleSheet.create({
  listing: { flex: 1, overflow: 'hidden' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
});
