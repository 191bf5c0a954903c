import { Skeleton } from '@framework/components/Skeleton';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { ghostColors } from '@src/theme/palette';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { ResponsiveCarousel } from '@src/widgets/products/pictures/ResponsiveCarousel';
import { ReviewIndicator } from '@src/widgets/reviews/ReviewIndicator';
import { StyleSheet, View } from 'react-native';

const pages = Array.from({ length: 6 }, () => ({ uri: '' }));

/** Holds the place of a product of which nothing is known yet. */
export const PDPGhost = () => (
  <View aria-busy style={styles.page}>
    <ResponsiveCarousel items={pages} style={styles.pictures} />
    <View style={styles.texts}>
      <Skeleton width={300} height={21} blocks={[{ width: 296, height: 21 }]} {...ghostColors} />
      <View style={styles.row}>
        <Skeleton width={155} height={24} blocks={[{ width: 155, height: 21 }]} {...ghostColors} />
        <ReviewIndicator itemSize={11} gap={3} />
      </View>
      <CTAButton
        disabled
        text={TLi18n.string(keys.button.addToBag)}
        style={styles.button}
        styleText={styles.label}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  pictures: {
    flex: 1,
    marginBottom: 30,
    paddingBottom: 10,
    backgroundColor: palette.systemBackgroundHover,
  },
  texts: { margin: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 8 },
  button: { borderColor: palette.buttonInactive, backgroundColor: palette.buttonInactive },
  label: { color: palette.textSecondary, opacity: 0.5 },
});
