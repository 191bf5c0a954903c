import type { CommerceStore } from '@framework/commerce/records';
import { roundTo } from '@src/common/values';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { addressLines } from '@src/widgets/forms/address-lines';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

const texts = keys.chooseYourStore;

interface StoreSummaryProps {
  store: CommerceStore;
  isPreferred: boolean;
}

/** A store to choose, and how far it is from the place that was searched. */
export function StoreSummary({ store, isPreferred }: StoreSummaryProps) {
  const miles = roundTo(store.distance.distanceMiles, 1);
  const lines = [...addressLines(store.address, 'place'), `${miles} ${TLi18n.string(texts.away)}`];
  return (
    <>
      {isPreferred && (
        <View style={styles.preferred}>
          <Icon icon="star" size={15} />
          <BrandText style={styles.mark}>{TLi18n.string(texts.preferred)}</BrandText>
        </View>
      )}
      <BrandText style={styles.name}>{store.name}</BrandText>
      {lines.map((line) => (
        <BrandText key={line} style={styles.line}>
          {line}
        </BrandText>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  preferred: { flexDirection: 'row', alignItems: 'center', gap: 5, marginBottom: 5 },
  mark: { color: palette.preferredText, fontSize: 13, textTransform: 'uppercase' },
  name: { marginBottom: 3, fontFamily: fonts.ghotamMedium, fontSize: 15, textTransform: 'uppercase' },
  line: { color: palette.textSecondary, fontSize: 14, lineHeight: 20 },
});
