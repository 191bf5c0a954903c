/*
 * Draws a title and a text under each other on a banner-coloured box, without state or button; the
 * words come from the caller, and the gap of 10 in the box style sets the two apart.
 */
import { fonts, palette } from '@src/theme';
import { StyleSheet, View } from 'react-native';
import { BrandText } from './BrandText';

interface EmptyNoticeProps {
  title: string;
  text: string;
}

/** Stands where a customer's list will be once there is something on it. */
export const EmptyNotice = ({ title, text }: EmptyNoticeProps) => (
  <View style={styles.box}>
    <BrandText style={styles.title}>{title}</BrandText>
    <BrandText style={styles.text}>{text}</BrandText>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 10, marginTop: 20, padding: 20, backgroundColor: palette.systemBackgroundBanner },
  title: { fontFamily: fonts.bebasNeue, fontSize: 18, lineHeight: 24, letterSpacing: 1 },
  text: { fontSize: 14, lineHeight: 21 },
});
