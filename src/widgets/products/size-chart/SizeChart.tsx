/*
 * Picks a size chart by the product's primary category and shows its HTML under a translated
 * title. One key selects the chart, fills in the title and names the tracked screen, so the three
 * agree.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { DocumentView } from '@platform/document-view';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { keys, TLi18n } from '@src/i18n';
import { fontSize, palette } from '@src/theme';
import { TitleText } from '@src/widgets/frame/TitleText';
import { StyleSheet, View } from 'react-native';
import { SIZE_CHARTS, sizeChartOf } from './size-charts';

/** The sizes that a product comes in, in the measures of each country. */
export function SizeChart({ product }: { product?: CommerceProduct }) {
  // Without a product or a category this is `GENERAL`, so there is a chart to draw even before the
  // product is known.
  const key = sizeChartOf(product?.primaryCategoryId);
  const title = TLi18n.string(keys.pdp.sizeChartTitle, { title: key });
  // Renaming a key in `SIZE_CHARTS` also changes the screen name that is tracked.
  useScreenTrack({ screenName: `Size Chart - ${key}` });
  return (
    <View style={styles.chart}>
      <TitleText style={styles.title}>{title}</TitleText>
      <View style={styles.area}>
        <DocumentView title={title} html={SIZE_CHARTS[key]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { flex: 1 },
  title: {
    marginTop: 40,
    marginBottom: 30,
    marginHorizontal: 20,
    color: palette.black,
    fontSize: fontSize.xlarge,
    lineHeight: 28,
    textAlign: 'left',
    textTransform: 'uppercase',
  },
  area: { flex: 1, marginHorizontal: 10 },
});
