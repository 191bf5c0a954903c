/*
 * Lays out a card of three centred rows: an icon, a title with its body, and a button, with a
 * cross placed over the corner if onClose is given. The rows split minHeight between them in the
 * ratio 2 : 3 : 2; these are lower bounds, so longer texts make the card grow.
 */
import { palette } from '@src/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BrandText } from './BrandText';
import { CloseButton } from './buttons/CloseButton';
import { CTAButton } from './buttons/CTAButton';
import { TitleText } from './frame/TitleText';

export interface PopupCardProps {
  title: string;
  body: string;
  ctaText: string;
  onCTAPress: () => void;
  /** Without it there is no cross. */
  onClose?: () => void;
}

interface Props extends PopupCardProps {
  icon: ReactNode;
  /** Large texts need more. */
  minHeight: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Used by the card's style and by shareOf; the two must agree, or rows and padding no longer add
 * up to minHeight.
 */
const PADDING = 12;

/** Something to tell the shopper, and what they can do about it. */
export const PopupCard = ({ icon, title, body, ctaText, onCTAPress, onClose, minHeight, style }: Props) => {
  // With minHeight 304, 280 is left inside the padding: the rows get at least 80, 120 and 80.
  const shareOf = (parts: number) => ({ minHeight: (parts / 7) * (minHeight - 2 * PADDING) });
  return (
    <View style={[styles.card, style]}>
      <View style={[styles.row, shareOf(2)]}>{icon}</View>
      <View style={[styles.row, shareOf(3)]}>
        <TitleText style={styles.title}>{title}</TitleText>
        <BrandText style={styles.body}>{body}</BrandText>
      </View>
      <View style={[styles.row, shareOf(2)]}>
        <CTAButton text={ctaText} style={styles.button} handleOnPress={onCTAPress} />
      </View>
      {onClose && <CloseButton icon="closeBlack" size={12} style={styles.close} onPress={onClose} />}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { paddingVertical: PADDING, paddingHorizontal: 20, borderRadius: 12, backgroundColor: palette.white },
  row: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 28, lineHeight: 34 },
  body: { marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  button: { minHeight: 42, paddingHorizontal: 24, borderRadius: 42 },
  close: { position: 'absolute', top: 20, right: 20 },
});
