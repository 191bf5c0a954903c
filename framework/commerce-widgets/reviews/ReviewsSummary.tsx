import { useEdition } from '@framework/components/edition';
import { forgiving } from '@framework/components/forgiving';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { ReviewIndicator, type ReviewIndicatorProps } from './ReviewIndicator';

interface ReviewsSummaryProps {
  /** The average rating. */
  value?: number;
  /** Of reviews. */
  count?: number;
  /** The best rating, as the text tells it. The stars take theirs from `reviewIndicatorProps`. */
  base?: number;
  /** Percentage of the reviewers who recommend the product. */
  recommend?: number;
  reviewIndicatorProps?: ReviewIndicatorProps;
  /** Stands before the stars. */
  reviewIndicatorTitleText?: string;
  /** Takes the place of the line that tells the count. */
  reviewIndicatorSubtitle?: string;
  hideReviewIndicatorSubtitle?: boolean;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  reviewIndicatorRowStyle?: StyleProp<ViewStyle>;
  reviewIndicatorTitleTextStyle?: StyleProp<TextStyle>;
  averageStyle?: StyleProp<TextStyle>;
  countStyle?: StyleProp<TextStyle>;
  recommendStyle?: StyleProp<TextStyle>;
}

/** What all reviewers of a product say together. */
export const ReviewsSummary = forgiving(function ReviewsSummary({
  value = 0,
  count = 0,
  base = 5,
  recommend,
  reviewIndicatorProps,
  reviewIndicatorTitleText,
  reviewIndicatorSubtitle,
  hideReviewIndicatorSubtitle = false,
  style,
  rowStyle,
  reviewIndicatorRowStyle,
  reviewIndicatorTitleTextStyle,
  averageStyle,
  countStyle,
  recommendStyle,
}: ReviewsSummaryProps) {
  const { i18n, keys } = useEdition();
  const row = [ReviewsSummaryStyles.row, rowStyle];
  const [average, best] = [value, base].map((one) => i18n.number(one, { maximumFractionDigits: 1 }));
  return (
    <View style={[ReviewsSummaryStyles.container, style]}>
      <View style={[row, reviewIndicatorRowStyle]}>
        {Boolean(reviewIndicatorTitleText) && (
          <Text style={reviewIndicatorTitleTextStyle}>{reviewIndicatorTitleText}</Text>
        )}
        <ReviewIndicator value={value} {...reviewIndicatorProps} />
        <Text style={[ReviewsSummaryStyles.averageStyle, averageStyle]}>{`${average} / ${best}`}</Text>
      </View>
      {!hideReviewIndicatorSubtitle && (
        <View style={row}>
          <Text style={[ReviewsSummaryStyles.countStyle, countStyle]}>
            {reviewIndicatorSubtitle || `based on ${count} reviews`}
          </Text>
        </View>
      )}
      {Boolean(recommend) && (
        <View style={row}>
          <Text style={[ReviewsSummaryStyles.recommendStyle, recommendStyle]}>
            {i18n.string(keys.tessel.reviews.recommendCount, { recommendPercent: recommend })}
          </Text>
        </View>
      )}
    </View>
  );
});

export const ReviewsSummaryStyles = StyleSheet.create({
  container: { flexDirection: 'column', padding: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 5 },
  averageStyle: { marginLeft: 10 },
  countStyle: {},
  recommendStyle: { marginTop: 10 },
});
