import type { CommercePromo } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getPromoStatus } from './promo-status';

interface PromoListProps {
  promos: readonly CommercePromo[];
  /** One of them is being taken off the bag. */
  isRemoving: boolean;
  onClear: (promo: CommercePromo) => void;
  style?: StyleProp<ViewStyle>;
}

/** The coupons of the bag, each with a button that takes it off. */
export const PromoList = ({ promos, isRemoving, onClear, style }: PromoListProps) => (
  <View style={[styles.list, style]}>
    {promos.map((promo) => {
      const { isApplied, text } = getPromoStatus(promo);
      return (
        <View key={promo.id} style={styles.row}>
          <View style={styles.texts}>
            <BrandText>{TLi18n.string(keys.promoForm.title)}</BrandText>
            <BrandText role="status" style={isApplied ? styles.applied : styles.ineligible}>
              {text}
            </BrandText>
          </View>
          <ButtonSmall
            text={TLi18n.string(keys.button.clear)}
            loading={isRemoving}
            styleContainer={styles.button}
            styleText={styles.buttonText}
            onPress={() => onClear(promo)}
          />
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 20, paddingVertical: 20, paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  applied: { color: '#0CB03A' },
  ineligible: { color: palette.textError },
  button: { backgroundColor: palette.separatorPrimary },
  buttonText: { textTransform: 'uppercase' },
});
