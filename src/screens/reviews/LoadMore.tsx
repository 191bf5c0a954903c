/*
 * Shows a button for the next step of reviews and a line saying how many are on the screen. Both
 * the button's text and the count it passes on come from the number remaining, so they change
 * together.
 */
import { keys, TLi18n } from '@src/i18n';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { SpinnerType } from '@src/widgets/Loader';
import { StyleSheet, View } from 'react-native';
import { namedStep, nextStep } from './paging';

export interface LoadMoreProps {
  /** Reviews on the screen, of the total. */
  limit?: number;
  total?: number;
  isLoading: boolean;
  /** Gets the number of reviews wanted on top. */
  onMorePress: (count: number) => void;
}

/** Below the reviews, for as long as there are more. */
export function LoadMore({ limit = 0, total = 0, isLoading, onMorePress }: LoadMoreProps) {
  // With 20 of 70 shown, 50 remain. At 70 of 70, or before a total is known, the result is 0 and
  // the whole footer goes, the pager line included.
  const remaining = total - limit;
  if (remaining <= 0) return null;
  return (
    <View style={styles.footer}>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={TLi18n.string(keys.reviews.loadMore, { count: namedStep(remaining) })}
        typeSpinner={SpinnerType.black}
        forceLoading={isLoading}
        handleOnPress={() => onMorePress(nextStep(remaining))}
      />
      <BrandText role="status" style={styles.pager}>
        {TLi18n.string(keys.reviews.pager, { start: 1, end: limit, total })}
      </BrandText>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: 50, marginBottom: 100 },
  pager: { marginTop: 15, textAlign: 'center' },
});
