/*
 * Turns a rating into a row of full, half and empty stars that a screen reader meets as one image.
 * `countStars` settles how many of each kind there are, and the component then draws each kind
 * with the caller's function or its own glyph. Without a value the row is empty and has no spoken
 * label.
 */
import { useEdition } from '@framework/components/edition';
import { forgivingMemo } from '@framework/components/forgiving';
import { Fragment, type ReactNode } from 'react';
import { type ColorValue, StyleSheet, Text, View, type ViewProps, type ViewStyle } from 'react-native';

type AccessibilityProps = Pick<
  ViewProps,
  'accessible' | 'accessibilityRole' | 'accessibilityHint' | 'accessibilityLabel'
>;

export interface ReviewIndicatorProps extends AccessibilityProps {
  /** The rating. */
  value?: number;
  /** The best rating, and so the number of stars. */
  base?: number;
  itemSize?: number;
  itemColor?: ColorValue;
  emptyColor?: ColorValue;
  /** Draws the outline of a star in the empty places. */
  emptyStar?: boolean;
  renderFullStar?: () => ReactNode;
  renderHalfStar?: () => ReactNode;
  renderEmptyStar?: () => ReactNode;
  style?: ViewProps['style'];
  /** Data attributes, in a browser. */
  dataSet?: Record<string, string>;
}

/** To the nearest half star, where exactly a quarter and three quarters make a half. */
export function countStars(value: number | undefined, base: number) {
  if (value === undefined) return { full: 0, half: 0, empty: 0 };
  // Caps the rating, so that the number of empty stars can't fall below zero here.
  if (value >= base) return { full: base, half: 0, empty: 0 };
  const whole = Math.floor(value);
  const fraction = value - whole;
  // For 3.8 of 5, the fraction is over 0.75: 4 full, no half, 1 empty. For 3.75 it is 3 full, 1
  // half, 1 empty. The two conditions exclude each other, so a fraction never counts twice.
  const full = fraction > 0.75 ? whole + 1 : whole;
  const half = fraction >= 0.25 && fraction <= 0.75 ? 1 : 0;
  return { full, half, empty: base - full - half };
}

/** A rating as a row of stars. */
export const ReviewIndicator = forgivingMemo(function ReviewIndicator({
  value,
  base = 5,
  itemSize,
  itemColor,
  emptyColor,
  emptyStar,
  renderFullStar,
  renderHalfStar,
  renderEmptyStar,
  style,
  ...viewProps
}: ReviewIndicatorProps) {
  const { i18n, keys, starLineHeight } = useEdition();
  const counts = countStars(value, base);
  // Spread before the caller's props, so a label or role given by the caller wins.
  const spoken: AccessibilityProps | undefined =
    value === undefined
      ? undefined
      : {
          accessible: true,
          accessibilityRole: 'image',
          accessibilityLabel: `${value}${i18n.string(keys.tessel.reviews.indicatorDefault)}`,
        };

  // A size of 20 gives a height of 24. Without a size this stays undefined and the style sheet's
  // size holds.
  const height = itemSize && 1.2 * itemSize;
  const fullStyle = [
    ReviewIndicatorStyles.star,
    itemSize ? { fontSize: itemSize, minWidth: itemSize, minHeight: height } : undefined,
    itemSize && starLineHeight ? { lineHeight: height } : undefined,
    itemColor ? { color: itemColor } : undefined,
  ];
  // Builds on the full star to share its size. The pale colour comes after `itemColor`, so only
  // `emptyColor` changes it.
  const emptyStyle = [
    fullStyle,
    ReviewIndicatorStyles.emptyStar,
    emptyColor ? { color: emptyColor } : undefined,
  ];
  // By default an empty place is a filled star in the pale colour, not an outline.
  const emptyGlyph = emptyStar === true ? '☆' : '★';

  // A half star lays two cut-off stars over an unseen one: the left in the full style, the right
  // in the empty one. The caller's function replaces the whole construction for its kind.
  const renderStar = {
    full: renderFullStar ?? (() => <Text style={fullStyle}>★</Text>),
    half:
      renderHalfStar ??
      (() => (
        <View style={ReviewIndicatorStyles.halfStarContainer}>
          {/* A whole star that isn't seen makes the room for the two halves. */}
          <Text style={[fullStyle, styles.unseen]}>★</Text>
          <View style={ReviewIndicatorStyles.starHalfLeftWrap}>
            <Text style={[fullStyle, ReviewIndicatorStyles.starHalfLeft]}>★</Text>
          </View>
          <View style={ReviewIndicatorStyles.starHalfRightWrap}>
            <Text style={[emptyStyle, ReviewIndicatorStyles.starHalfRight]}>{emptyGlyph}</Text>
          </View>
        </View>
      )),
    empty: renderEmptyStar ?? (() => <Text style={emptyStyle}>{emptyGlyph}</Text>),
  };

  // Kind and place make keys such as "full 0" and "full 1", which stay unique across the three
  // groups in the row.
  const starsOf = (kind: keyof typeof counts) =>
    Array.from({ length: counts[kind] }, (_, place) => `${kind} ${place}`).map((key) => (
      <Fragment key={key}>{renderStar[kind]()}</Fragment>
    ));

  return (
    <View {...spoken} {...viewProps} style={[ReviewIndicatorStyles.container, style]}>
      {starsOf('full')}
      {starsOf('half')}
      {starsOf('empty')}
    </View>
  );
});

const starSize = 18;

// Each half cuts off the other half of its star.
const half: ViewStyle = { position: 'absolute', width: '50%', overflow: 'hidden' };

/**
 * Both halves are half as wide as the star, and their texts, at 200%, are as wide as all of it.
 * For a star 18 wide, each window is 9 and its text 18; the right text is moved left by 9, so its
 * right side shows.
 */
export const ReviewIndicatorStyles = StyleSheet.create({
  container: { flexDirection: 'row' },
  star: {
    color: '#333132',
    fontSize: starSize,
    minWidth: starSize,
    textAlign: 'center',
    includeFontPadding: false,
  },
  emptyStar: { color: '#e0e1e2' },
  halfStarContainer: { flexDirection: 'row' },
  starHalfLeftWrap: { ...half, left: 0 },
  starHalfRightWrap: { ...half, right: 0 },
  starHalfLeft: { width: '200%' },
  starHalfRight: { width: '200%', marginLeft: '-100%' },
});

/**
 * Opacity hides the star but keeps its place in the layout, which the absolutely placed halves
 * don't provide.
 */
const styles = StyleSheet.create({ unseen: { opacity: 0 } });
