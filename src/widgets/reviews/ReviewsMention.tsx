/*
 * Shows a heading and a row of chips with fixed phrases, and hands the pressed phrase to
 * onSelectItem. It doesn't remember or mark the choice, so narrowing the reviews is up to the
 * owner.
 */
import { HorizontalRow } from '@framework/components/scrolling/HorizontalRow';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { StyleSheet, View } from 'react-native';

interface Mention {
  /**
   * Serves as the React key and the chip's text at once, so two mentions can't share a value.
   */
  value: string;
}

/**
 * filterByMention compares its mention with the exact text 'Highly recommended', so rewording or
 * translating that value here has to be matched there.
 */
const mentions: readonly Mention[] = [
  { value: 'Good Quality' },
  { value: 'Highly recommended' },
  { value: 'Very Comfortable' },
];

/** What reviewers often mention, to narrow their reviews by. */
export const ReviewsMention = ({ onSelectItem }: { onSelectItem?: (mention: Mention) => void }) => (
  <View>
    <BrandText role="heading" style={styles.header}>
      {TLi18n.string(keys.readMentionsReviews.headerText)}
    </BrandText>
    <HorizontalRow contentContainerStyle={styles.chips}>
      {mentions.map((mention) => (
        <CTAButton
          key={mention.value}
          type={CTAButtonTypes.secondary}
          text={mention.value}
          style={styles.chip}
          styleText={styles.text}
          handleOnPress={() => onSelectItem?.(mention)}
        />
      ))}
    </HorizontalRow>
  </View>
);

const styles = StyleSheet.create({
  header: {
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: palette.separatorPrimary,
    fontFamily: fonts.ghotamBold,
    fontSize: 18,
  },
  chips: { gap: 10 },
  chip: { height: 46, paddingHorizontal: 12, borderRadius: 23, borderColor: palette.borderLight },
  text: { color: palette.textLinkPrimary, fontFamily: fonts.gotham, fontSize: 11, textTransform: 'none' },
});
