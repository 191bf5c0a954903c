import type { Review } from '@framework/commerce/records';
import { Accordion } from '@framework/components/Accordion';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Link } from '@src/widgets/buttons/Link';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomReviewIndicator } from './CustomReviewIndicator';
import { SortableReviews } from './SortableReviews';

export enum ReviewType {
  /** The product's rating alone. */
  title,
  /** The rating, as the way to the reviews. */
  link,
  /** The rating, which opens the reviews below it. */
  accordion,
  /** The reviews alone. */
  normal,
}

interface CustomReviewsProps {
  type: ReviewType;
  reviews?: readonly Review[];
  reviewsCount?: number;
  /** The average rating. */
  reviewsRating?: number;
  /** Shows only the reviews that mention it. */
  mention?: string;
  /** Of the link. */
  onPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  styleContainer?: StyleProp<ViewStyle>;
  /** Of the row that is pressed. */
  accordionContainerStyles?: StyleProp<ViewStyle>;
}

/** The reviews of a product beside the product, in one of four forms. */
export function CustomReviews({
  type,
  reviews = [],
  reviewsCount,
  reviewsRating,
  mention,
  onPress,
  titleStyle,
  styleContainer,
  accordionContainerStyles,
}: CustomReviewsProps) {
  const title = (
    <View style={styles.title}>
      <BrandText style={[styles.name, titleStyle]}>{TLi18n.string(keys.reviews.title)}</BrandText>
      <CustomReviewIndicator rating={reviewsRating} ratingCount={reviewsCount} />
    </View>
  );
  const list = <SortableReviews reviews={reviews} mention={mention} />;
  const drawForm = () => {
    switch (type) {
      case ReviewType.title:
        return title;
      case ReviewType.link:
        return (
          <Link
            title={title}
            closedIconImage={assetsImages.arrowRight}
            style={[styles.row, accordionContainerStyles]}
            onPress={onPress}
          />
        );
      case ReviewType.accordion:
        return (
          <Accordion
            title={title}
            iconFormat="image"
            closedIconImage={assetsImages.arrowRight}
            openIconImage={assetsImages.arrowRight}
            openIconStyle={styles.open}
            paddingHorizontal={0}
            style={[styles.row, accordionContainerStyles]}
          >
            {list}
          </Accordion>
        );
      default:
        return list;
    }
  };
  return <View style={[styles.container, styleContainer]}>{drawForm()}</View>;
}

const styles = StyleSheet.create({
  container: { marginBottom: 20 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontSize: 17 },
  row: { paddingVertical: 10, borderBottomWidth: 1, borderBottomColor: palette.separatorPrimary },
  open: { transform: [{ rotate: '90deg' }] },
});
