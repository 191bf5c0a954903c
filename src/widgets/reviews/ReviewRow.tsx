/*
 * Draws one review from top to bottom: stars and date, title, text that can be unfolded, photos,
 * author and the helpful button. Parts that a review lacks are mostly left out. The row keeps no
 * vote itself; it shows the count it is given and reports a press, so the parent has to pass a new
 * count for the number to change.
 */
import type { Review } from '@framework/commerce/records';
import { MoreText } from '@framework/components/MoreText';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { Image, StyleSheet, View } from 'react-native';
import { ReviewIndicator } from './ReviewIndicator';
import { timeOf } from './review-order';

interface ReviewRowProps {
  review: Review;
  /**
   * Comes from the parent rather than from the feedback in the review, so that it can include a
   * vote just given.
   */
  helpfulCount: number;
  /**
   * Gets no argument, so the parent must bind it to this review.
   */
  onHelpful: () => void;
}

/**
 * Needs nothing but the review, the count and the handler. The author line is drawn only for a
 * user with a name.
 */
export function ReviewRow({ review, helpfulCount, onHelpful }: ReviewRowProps) {
  // Text and photos fall back to empty values, so the code below can use them without checks. A
  // missing rating becomes 0 in the indicator.
  const { rating, title, text = '', photos = [], user } = review;
  // The date is drawn for a time above 0 only, so a review whose time comes out as 0 shows none
  // instead of a day in 1970.
  const time = timeOf(review);
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <ReviewIndicator value={rating} itemSize={13} gap={3} />
        {time > 0 && <BrandText style={styles.small}>{TLi18n.date(new Date(time))}</BrandText>}
      </View>
      <BrandText style={styles.title}>{title}</BrandText>
      <MoreText
        text={text}
        numberOfCharacters={325}
        textStyle={styles.text}
        textMoreLessStyle={styles.toggle}
      />
      {photos.length > 0 && (
        <View style={styles.photos}>
          {photos.map(({ uri, alt }) => (
            <Image key={uri} source={{ uri }} accessibilityLabel={alt} style={styles.photo} />
          ))}
        </View>
      )}
      {user?.name && <Author {...user} />}
      <Touchable style={styles.helpful} onPress={onHelpful}>
        <Icon icon="helpful" size={16} />
        <BrandText style={styles.small}>
          {TLi18n.string(keys.reviews.helpful, { count: helpfulCount })}
        </BrandText>
      </Touchable>
    </View>
  );
}

/**
 * With a location the line reads as the name, the translated word for "from" and the place;
 * otherwise it is the name alone. The thin rule belongs to the verified mark and goes with it.
 */
const Author = ({ name, location, isVerifiedBuyer }: NonNullable<Review['user']>) => (
  <View style={styles.line}>
    <BrandText style={styles.small}>
      {location ? `${name} ${TLi18n.string(keys.reviews.from)} ${location}` : name}
    </BrandText>
    {isVerifiedBuyer && (
      <>
        <View style={styles.rule} />
        <Icon icon="activeStepper" size={15} />
        <BrandText style={styles.small}>{TLi18n.string(keys.reviews.verifiedBuyer)}</BrandText>
      </>
    )}
  </View>
);

/**
 * The row puts 10 between its children, and an empty box would add such a gap too, which is why
 * the photos are left out altogether when there are none. The helpful button's radius of 15 is
 * half its height of 30, which makes its ends round; the two should change together.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  small: { fontSize: 12 },
  title: { fontFamily: fonts.ghotamMedium, fontSize: 15 },
  text: { ...textStyles.common, fontSize: 14, lineHeight: 20 },
  toggle: { ...textStyles.common, marginTop: 5, textDecorationLine: 'underline' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  photo: { width: 120, height: 140 },
  rule: { width: 1, height: 12, backgroundColor: palette.separatorSecondary },
  helpful: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 30,
    maxWidth: 130,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: palette.buttonTertiary,
  },
});
