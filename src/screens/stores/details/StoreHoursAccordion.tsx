import { Accordion } from '@framework/components/Accordion';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet, View } from 'react-native';
import { getTodayHours, splitHours } from './store-hours';

/** The hours of today, which open to those of the whole week. */
export const StoreHoursAccordion = ({ storeHours }: { storeHours: readonly string[] }) => (
  <Accordion
    title={getTodayHours(storeHours)}
    titleTextStyle={styles.title}
    titleTouchStyle={styles.titleTouch}
    iconFormat="image"
    closedIconImage={assetsImages.arrowDown}
    closedIconStyle={styles.arrow}
    openIconImage={assetsImages.arrowDown}
    openIconStyle={[styles.arrow, styles.up]}
    style={styles.section}
    contentStyle={styles.content}
  >
    {storeHours.map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: several lines may be empty
      <View key={index} style={styles.line}>
        {splitHours(line).map((part, column, { length }) => (
          <BrandText key={part} style={[styles.text, length > 1 && column === 0 && styles.day]}>
            {part}
          </BrandText>
        ))}
      </View>
    ))}
  </Accordion>
);

const styles = StyleSheet.create({
  section: { marginBottom: 35, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  titleTouch: { height: 80 },
  title: { color: palette.textSuccess, fontFamily: fonts.ghotamBold, fontSize: 15 },
  arrow: { width: 16, height: 9 },
  up: { transform: [{ rotate: '180deg' }] },
  content: { paddingBottom: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  text: { fontSize: 15, lineHeight: 24 },
  day: { width: '45%' },
});
