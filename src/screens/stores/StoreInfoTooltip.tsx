import type { CommerceStore } from '@framework/commerce/records';
import { isIos } from '@src/common/platform-flags';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { addressLines } from '@src/widgets/forms/address-lines';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

/** What the map tells of a store. */
export const StoreInfoTooltip = ({ store }: { store: CommerceStore }) => (
  <View style={[styles.row, !isIos && styles.ground]}>
    <View style={styles.texts}>
      <BrandText numberOfLines={1} style={styles.name}>
        {store.name}
      </BrandText>
      {addressLines(store.address, 'callout').map((line) => (
        <BrandText key={line} numberOfLines={1} style={styles.line}>
          {line}
        </BrandText>
      ))}
    </View>
    <Icon icon="arrowRight" size={15} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, borderRadius: 15 },
  // iPhones have their own.
  ground: { paddingVertical: 10, paddingHorizontal: 16, backgroundColor: palette.white },
  texts: { flexShrink: 1 },
  name: { fontSize: 15, lineHeight: 21 },
  line: { fontFamily: fonts.ghotamLight, fontSize: 12, lineHeight: 17 },
});
