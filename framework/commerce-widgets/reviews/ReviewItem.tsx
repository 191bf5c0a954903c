import type { Review } from '@framework/commerce/records';
import { Button } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import { forgiving } from '@framework/components/forgiving';
import { MoreText } from '@framework/components/MoreText';
import { toldSize } from '@framework/components/told-size';
import type { ComponentProps, ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ReviewIndicator, type ReviewIndicatorProps } from './ReviewIndicator';
import { SyndicationIndicator } from './SyndicationIndicator';

/** Whose word on whether they recommend the product is shown. */
export enum RecommendationDisplayTypes {
  Never,
  Always,
  PositiveOnly,
  NegativeOnly,
}

/** A review, with how it is drawn. */
export interface ReviewItemProps extends Partial<Review> {
  reviewIndicatorProps?: ReviewIndicatorProps;
  moreTextProps?: Partial<ComponentProps<typeof MoreText>>;
  showRecommendations?: RecommendationDisplayTypes;
  /** Names the site that a review was taken over from. */
  indicateSyndicated?: boolean;
  renderSyndicatedIndicator?: (source: NonNullable<Review['syndicationSource']>) => ReactNode;
  verifiedImage?: ImageSourcePropType;
  recommendedImage?: ImageSourcePropType;
  /** The shopper can say whether a review helped only where both are given. */
  onHelpful?: (review: ReviewItemProps) => void;
  onNotHelpful?: (review: ReviewItemProps) => void;
  style?: StyleProp<ViewStyle>;
  /** Of every section but the review's text. */
  rowStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  userStyle?: StyleProp<TextStyle>;
  verifiedRowStyle?: StyleProp<ViewStyle>;
  verifiedImageStyle?: StyleProp<ImageStyle>;
  verifiedStyle?: StyleProp<TextStyle>;
  moreTextStyle?: StyleProp<TextStyle>;
  recommendedRowStyle?: StyleProp<ViewStyle>;
  recommendedImageBoxStyle?: StyleProp<ViewStyle>;
  recommendedImageStyle?: StyleProp<ImageStyle>;
  recommendedStyle?: StyleProp<TextStyle>;
  helpfulStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

function showsRecommendation({
  isRecommended,
  showRecommendations = RecommendationDisplayTypes.Always,
}: ReviewItemProps) {
  if (typeof isRecommended !== 'boolean') return false;
  const { Always, PositiveOnly, NegativeOnly } = RecommendationDisplayTypes;
  return [Always, isRecommended ? PositiveOnly : NegativeOnly].includes(showRecommendations);
}

const author = ({ user, created }: ReviewItemProps) =>
  [user?.name && `By ${user.name}`, created && ` on ${new Date(created).toLocaleDateString()}`]
    .filter(Boolean)
    .join('');

/** What one shopper says about a product. */
export const ReviewItem = forgiving(function ReviewItem(props: ReviewItemProps) {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.reviews;
  const {
    user,
    created,
    text = '',
    isRecommended,
    feedback,
    syndicationSource,
    onHelpful,
    onNotHelpful,
  } = props;
  const row = [ReviewItemStyles.row, props.rowStyle];
  return (
    <View style={[ReviewItemStyles.container, props.style]}>
      <View style={row}>
        <ReviewIndicator
          value={props.rating}
          style={ReviewItemStyles.indicator}
          {...props.reviewIndicatorProps}
        />
        {Boolean(props.title) && (
          <Text style={[ReviewItemStyles.title, props.titleStyle]}>{props.title}</Text>
        )}
      </View>
      {(user || created) && (
        <View style={row}>
          <Text style={[ReviewItemStyles.user, props.userStyle]}>{author(props)}</Text>
        </View>
      )}
      {user?.isVerifiedBuyer && (
        <View
          style={[ReviewItemStyles.row, styles.line, styles.verified, props.rowStyle, props.verifiedRowStyle]}
        >
          {props.verifiedImage && <Image source={props.verifiedImage} style={props.verifiedImageStyle} />}
          <Text style={[ReviewItemStyles.verified, props.verifiedStyle]}>{i18n.string(texts.verified)}</Text>
        </View>
      )}
      {text !== '' && (
        <View style={ReviewItemStyles.row}>
          <MoreText
            text={text}
            numberOfCharacters={325}
            textMoreLessStyle={props.moreTextStyle}
            {...props.moreTextProps}
          />
        </View>
      )}
      {showsRecommendation(props) && (
        <View style={[styles.line, row, props.recommendedRowStyle]}>
          {props.recommendedImage && (
            <View style={props.recommendedImageBoxStyle}>
              <Image source={props.recommendedImage} style={props.recommendedImageStyle} />
            </View>
          )}
          <Text style={[ReviewItemStyles.recommended, props.recommendedStyle]}>
            {i18n.string(isRecommended ? texts.recommended : texts.notRecommended)}
          </Text>
        </View>
      )}
      {Boolean(feedback?.positive) && (
        <View style={row}>
          <Text style={[ReviewItemStyles.helpful, props.helpfulStyle]}>
            {i18n.string(texts.helpfulCount, { count: feedback?.positive })}
          </Text>
        </View>
      )}
      {props.indicateSyndicated &&
        props.isSyndicated &&
        syndicationSource?.LogoImageUrl &&
        (props.renderSyndicatedIndicator ? (
          props.renderSyndicatedIndicator(syndicationSource)
        ) : (
          <SyndicationIndicator
            syndicationSource={syndicationSource}
            rowStyle={props.rowStyle}
            labelStyle={ReviewItemStyles.syndicatedLabel}
          />
        ))}
      {onHelpful && onNotHelpful && (
        <View style={[styles.line, styles.buttons, row]}>
          <Button
            light
            title={i18n.string(texts.helpful)}
            onPress={() => onHelpful(props)}
            style={[ReviewItemStyles.button, toldSize(props.buttonStyle)]}
          />
          <Button
            light
            title={i18n.string(texts.notHelpful)}
            onPress={() => onNotHelpful(props)}
            style={[ReviewItemStyles.button, toldSize(props.buttonStyle)]}
          />
        </View>
      )}
    </View>
  );
});

export const ReviewItemStyles = StyleSheet.create({
  container: { flexDirection: 'column', padding: 10 },
  /** A section, whatever the way it lays out what is in it. */
  row: { marginBottom: 8 },
  // The glyph of a star has some room at its side.
  indicator: { marginBottom: 2, marginLeft: -3 },
  title: { fontWeight: 'bold' },
  user: { color: '#555' },
  verified: { color: '#c45500', fontSize: 12, fontWeight: 'bold' },
  recommended: { color: '#000', fontSize: 15 },
  helpful: { color: '#555', fontSize: 14 },
  button: { minWidth: 120, marginTop: 8, marginRight: 10 },
  syndicatedLabel: { color: '#767676', fontSize: 13 },
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  verified: { marginBottom: 3 },
  buttons: { flexWrap: 'wrap' },
});
