/*
 * Lays out one review: rating and buyer badge, author and age, text, answers, then the scales for
 * quality and fit. Answers and ratings are looked up by id in the lists that come with the review.
 * Whatever has no answer is dropped together with its label. The component is compared by deep
 * equality, because loading more fetches the earlier reviews again as new but equal objects, which
 * would otherwise all be drawn anew.
 */
import type { Review } from '@framework/commerce/records';
import { formatReviewCreatedDate, formatReviewDetailValue } from '@src/common/formatters';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Icon } from '@src/widgets/Icon';
import { ReviewIndicator } from '@src/widgets/reviews/ReviewIndicator';
import equal from 'fast-deep-equal';
import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { FitIndicator } from './FitIndicator';
import { QualityIndicator } from './QualityIndicator';

const { indicators, reviewItem, verifiedBuyer } = keys.reviews;
const { recommend } = reviewItem;

/** What one shopper says about a product. A further page of reviews brings it again. */
export const ReviewEntry = memo(function ReviewEntry({
  rating,
  created = '',
  user,
  title,
  text,
  pros,
  context = [],
  isRecommended,
  dimensions = [],
}: Review) {
  // Undefined when the reviewer skipped the question, in which case Detail drops the row.
  const answerTo = (question: string) => context.find(({ id }) => id === question)?.value;
  // The formatter returns a list of words: "SeveralTimesAWeek" ends up as "Several times a week".
  // No answer joins to an empty string, which hides the row.
  const frequency = formatReviewDetailValue(answerTo('FrequencyofwearfrequencyOfWear')).join(' ');
  // An entry without a value, or with 0, counts as not rated, so its label and scale are both left
  // out.
  const ratingOf = (dimension: string) => dimensions.find(({ id, value }) => id === dimension && value);
  const quality = ratingOf('Quality');
  const fit = ratingOf('Fit_22');
  // isRecommended is tested by its type because false is an answer, shown as a no, while null
  // means that none was given.
  return (
    <View style={styles.entry}>
      <View style={styles.header}>
        <ReviewIndicator value={rating} itemSize={13} />
        {user?.isVerifiedBuyer && (
          <View style={styles.verified}>
            <Icon icon="verified" size={15} />
            <BrandText style={styles.bold}>{TLi18n.string(verifiedBuyer)}</BrandText>
          </View>
        )}
      </View>
      <Text style={styles.text}>
        {user?.name && <Text style={styles.bold}>{`${user.name} - `}</Text>}
        {formatReviewCreatedDate(created)}
      </Text>
      {title && <BrandText style={styles.title}>{title}</BrandText>}
      {text && <Text style={styles.text}>{text}</Text>}

      <View style={styles.details}>
        <Detail label={reviewItem.pros} value={pros?.join(', ')} />
        <Detail label={reviewItem.frequency} value={frequency} />
        <Detail label={reviewItem.wearItFor} value={answerTo('SpecificActivity')} />
        {typeof isRecommended === 'boolean' && (
          <Detail
            label={recommend.title}
            value={TLi18n.string(isRecommended ? recommend.yes : recommend.no)}
            style={styles.recommendation}
          />
        )}
      </View>

      {quality && (
        <>
          <BrandText style={styles.scaleLabel}>{TLi18n.string(indicators.quality)}</BrandText>
          <QualityIndicator value={quality.value} maxValue={Number(quality.maxLabel)} />
        </>
      )}
      {fit && (
        <>
          <BrandText style={styles.scaleLabel}>{TLi18n.string(indicators.fit)}</BrandText>
          <FitIndicator showDescription size="large" value={fit.value} />
        </>
      )}
    </View>
  );
}, equal);

/**
 * The label is a translation key, whereas the value is text ready to be shown.
 */
interface DetailProps {
  label: string;
  value?: string;
  style?: StyleProp<TextStyle>;
}

/**
 * Renders nothing for a missing or empty value. Callers can therefore pass on what they found
 * without checking it, as with a list of pros that joins to an empty string.
 */
const Detail = ({ label, value, style }: DetailProps) =>
  Boolean(value) && (
    <Text style={[styles.text, style]}>
      <Text style={styles.bold}>{TLi18n.string(label)}</Text> {value}
    </Text>
  );

const styles = StyleSheet.create({
  entry: { paddingVertical: 24, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: 8 },
  verified: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  bold: { fontFamily: fonts.ghotamBold },
  title: { marginTop: 8, fontFamily: fonts.ghotamBold, fontSize: 23, lineHeight: 33 },
  text: { ...textStyles.common, fontSize: 14, lineHeight: 20 },
  details: { marginTop: 8 },
  recommendation: { marginTop: 15 },
  scaleLabel: { marginTop: 16, marginBottom: 8, fontFamily: fonts.ghotamBold },
});
