/*
 * Holds the words that explain the screen, once as a single string and once as styled text with
 * bold parts. Both forms read the same keys, so they change together.
 */
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet, View } from 'react-native';

/**
 * These are keys and not yet texts. They are translated when read is called, not when the module
 * loads.
 */
const { title, pick, swipe, footer } = keys.mixNMatch.tooltip;

/**
 * Joins without a separator, so a space between a bold and a regular part has to come from the
 * texts themselves.
 */
const read = (...texts: string[]) => texts.map((text) => TLi18n.string(text)).join('');

/** As one text, for those who listen. */
export const explanation = () =>
  [
    read(title),
    read(pick.bold, pick.regular),
    read(swipe.bold, swipe.regular),
    read(footer.regular, footer.bold),
  ].join('. ');

/** How an outfit is put together. */
export const TooltipContent = () => (
  <View style={styles.content}>
    <BrandText style={[styles.text, styles.bold]}>{read(title)}</BrandText>
    {[pick, swipe].map(({ bold, regular }) => (
      <View key={bold} style={styles.line}>
        <View style={styles.dot} />
        <BrandText style={[styles.text, styles.lineText]}>
          <BrandText style={styles.bold}>{read(bold)}</BrandText>
          {read(regular)}
        </BrandText>
      </View>
    ))}
    <BrandText style={styles.text}>
      {read(footer.regular)}
      <BrandText style={styles.bold}>{read(footer.bold)}</BrandText>
    </BrandText>
  </View>
);

/**
 * The dot is 4 high and starts at 8, which puts its centre at 10, about the middle of the first
 * line of 19.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  text: { fontSize: 13, lineHeight: 19 },
  bold: { fontFamily: fonts.ghotamBold },
  line: { flexDirection: 'row', gap: 8 },
  lineText: { flexShrink: 1 },
  dot: { width: 4, height: 4, marginTop: 8, borderRadius: 2, backgroundColor: '#000' },
});
