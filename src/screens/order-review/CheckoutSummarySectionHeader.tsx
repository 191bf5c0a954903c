import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

interface CheckoutSummarySectionHeaderProps {
  title: string;
  /** Something in the section keeps the shopper from paying. */
  warning?: boolean;
}

/** The title of a part of the order, and whether all is well with it. */
export const CheckoutSummarySectionHeader = ({
  title,
  warning = false,
}: CheckoutSummarySectionHeaderProps) => (
  <View style={styles.row}>
    <Icon icon={warning ? 'warning' : 'titleCheck'} size={24} />
    <BrandText role="heading" style={styles.title}>
      {title}
    </BrandText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 15, paddingHorizontal: 20 },
  title: { flexShrink: 1, fontFamily: fonts.ghotamBold, fontSize: 25, lineHeight: 32 },
});
