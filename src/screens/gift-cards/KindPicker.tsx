import { SelectableRow } from '@framework/commerce-widgets/filters/SelectableRow';
import { isUsRegion } from '@src/environment/regions';
import { palette, textStyles } from '@src/theme';
import { StyleSheet, View } from 'react-native';
import { type GiftCardKind, giftCardKinds } from './kinds';

interface KindPickerProps {
  selected: GiftCardKind;
  onSelect: (kind: GiftCardKind) => void;
}

export function KindPicker({ selected, onSelect }: KindPickerProps) {
  const kinds: GiftCardKind[] = isUsRegion() ? ['digital'] : ['digital', 'physical'];
  return kinds.map((kind) => (
    <View key={kind} style={[styles.box, kind === selected && styles.chosenBox]}>
      <SelectableRow
        radioButton
        title={giftCardKinds[kind].title}
        selected={kind === selected}
        onPress={() => onSelect(kind)}
        style={styles.row}
        textStyle={styles.title}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  box: { minHeight: 60, marginBottom: 12, borderWidth: 1, borderColor: palette.borderLight },
  chosenBox: { borderWidth: 2, borderColor: palette.textLinkPrimary },
  row: { flexGrow: 1, borderBottomWidth: 0 },
  title: { ...textStyles.common, marginLeft: 10, fontSize: 15 },
});
