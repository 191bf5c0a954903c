/*
 * Draws the summary of all reviews: one bar for each star rating, then the averages overall, for
 * quality and for fit. Each field has a default, so the section can be drawn before any figures
 * have arrived and keeps its place when they do. As with single reviews, a deep comparison spares
 * a new drawing when loading more returns equal figures.
 */
import type { ReviewStats } from '@framework/commerce/records';
import { formatCustomerRatingValue } from '@src/common/formatters';
import { emptyDistribution } from '@src/data/reviews';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { TitleText } from '@src/widgets/frame/TitleText';
import { ReviewIndicator } from '@src/widgets/reviews/ReviewIndicator';
import equal from 'fast-deep-equal';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitIndicator } from './FitIndicator';
import { QualityIndicator } from './QualityIndicator';
import { RatingShare } from './RatingShare';

const { snapshotTitle, ratingTitle, indicators } = keys.reviews;

/** How all reviewers of a product rate it. A further page of reviews brings the same figures again. */
export const ReviewStatistics = memo(function ReviewStatistics({
  ratingDistribution = emptyDistribution,
  reviewCount = 0,
  averageRating = 0,
  dimensionAverages = [],
}: Partial<ReviewStats>) {
  // Undefined when nobody rated the dimension or the figures are still to come. The quality bar
  // then has no filled cell and the fit scale no mark.
  const averageOf = (dimension: string) =>
    dimensionAverages.find(({ id }) => id === dimension)?.averageRating;
  // Kept in a variable because both the bar and the text beside it need it.
  const quality = averageOf('Quality');
  return (
    <View style={styles.statistics}>
      <TitleText style={styles.title}>{TLi18n.string(snapshotTitle)}</TitleText>
      <View style={styles.distribution}>
        {ratingDistribution.map(({ value, count }) => (
          <RatingShare key={value} stars={Number(value)} count={count} total={reviewCount} />
        ))}
      </View>
      <TitleText style={styles.title}>{TLi18n.string(ratingTitle)}</TitleText>
      <View>
        <Average label={indicators.overall} value={formatCustomerRatingValue(averageRating)}>
          <ReviewIndicator value={averageRating} />
        </Average>
        <Average label={indicators.quality} value={formatCustomerRatingValue(quality)}>
          <QualityIndicator value={quality} />
        </Average>
        <Average label={indicators.fit}>
          <FitIndicator value={averageOf('Fit_22')} />
        </Average>
      </View>
    </View>
  );
}, equal);

/**
 * One row with a label, a scale and an optional figure. Fit passes no figure, so its scale stands
 * alone.
 */
const Average = ({ label, value, children }: { label: string; value?: string; children: ReactNode }) => (
  <View style={styles.average}>
    <BrandText style={styles.label}>{TLi18n.string(label)}</BrandText>
    <View style={styles.indicator}>{children}</View>
    <BrandText>{value}</BrandText>
  </View>
);

/**
 * The label and the indicator have fixed widths so that the scales line up below each other. The
 * quality and fit scales have no width of their own and stretch to that of the indicator.
 */
const styles = StyleSheet.create({
  statistics: { gap: 20, marginBottom: 10 },
  title: { textAlign: 'left', textTransform: 'uppercase' },
  distribution: { gap: 10 },
  average: { flexDirection: 'row', alignItems: 'center', minHeight: 23, marginVertical: 3 },
  label: { width: 80, fontFamily: fonts.ghotamBold },
  indicator: { width: 170, marginRight: 16 },
});
