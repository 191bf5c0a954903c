/*
 * Draws the line above a row: a button that opens the row's filters and, when filters are set,
 * their pills. The title, total, pills and callbacks all come from the row state, so a pill that
 * is pressed goes back to it through takeAway.
 */
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { PillRow } from '@src/widgets/refine/PillRow';
import { StyleSheet, View } from 'react-native';
import type { OutfitRowState } from './use-outfit-row';

/** What a row holds, and the way to its filters. */
export function RowHeader({ row }: { row: OutfitRowState }) {
  // With the title Tops and a total of 48 this reads "Tops (48)"; the type below it is the one the
  // row shows now.
  const heading = `${row.title} (${row.total})`;
  return (
    <View style={styles.line}>
      <Touchable style={[styles.button, row.pills.length === 0 && styles.wide]} onPress={row.openFilters}>
        <Icon icon="filter" size={15} />
        <View>
          <BrandText style={styles.title}>{heading}</BrandText>
          <BrandText style={styles.type}>{row.type.name}</BrandText>
        </View>
        <View style={styles.divider} />
      </Touchable>
      {row.pills.length > 0 && <PillRow pills={row.pills} onPill={row.takeAway} style={styles.pills} />}
    </View>
  );
}

/**
 * The wide style applies only without pills, so that the whole line can be pressed. With pills the
 * button keeps its own width and they shrink into what is left.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  button: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50, paddingLeft: 20 },
  wide: { flex: 1 },
  title: { fontFamily: fonts.ghotamBold, fontSize: 13, lineHeight: 18 },
  type: { fontSize: 12, lineHeight: 17 },
  divider: { width: 1, height: 35, backgroundColor: palette.separatorPrimary },
  pills: { flexShrink: 1 },
});
