/*
 * Draws a picture card whose frame, picture and texts each have a transition of their own. The
 * first two cards of a list slide in from the sides after mounting. For a press, useCard is handed
 * makeRoom, which measures the card and enlarges it, and onBack, which brings the same three
 * transitions back to rest. Both leave the frame's translateX alone, so they do not disturb the
 * entry from the side.
 */
import { useTransition } from '@framework/components/layers/use-transition';
import { mapAlignment } from '@framework/engagement/blocks/alignment';
import type { PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { type CardProps, useCard } from '@framework/engagement/blocks/press/use-card';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { useAppWindow } from '@platform/app-window';
import { type ComponentRef, memo, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';

interface RoundedImageCardProps extends CardProps {
  contents?: { Image?: Pick<PictureProps, 'source'>; Title?: TextProps; Subtitle?: TextProps };
  textOverlay?: {
    verticalAlignment?: string;
    verticalDistanceFromEdge?: number;
    horizontalDistanceFromEdge?: number;
  };
  /** The place in the list, from 0. */
  index?: number;
}

const HEIGHT = 400;

/** Where the card stands while its story is open, in points below the top of the screen. */
const TOP = 25;

/** The first two cards of a list come from the sides. */
const startOf = (index: number | undefined, width: number) => [width, -width][index ?? -1] ?? 0;

/**
 * A distance from the edge counts only on the edge that the texts are aligned to: with "bottom"
 * and 12, marginBottom is 12 and marginTop 0. Any other alignment leaves both at 0, while the
 * horizontal distance applies in every case.
 */
function placeTexts({ verticalAlignment, ...distances }: NonNullable<RoundedImageCardProps['textOverlay']>) {
  const { verticalDistanceFromEdge: vertical, horizontalDistanceFromEdge: marginHorizontal } = distances;
  return {
    justifyContent: mapAlignment(verticalAlignment),
    marginTop: verticalAlignment === 'top' ? vertical : 0,
    marginBottom: verticalAlignment === 'bottom' ? vertical : 0,
    marginHorizontal,
  } satisfies ViewStyle;
}

/** A picture with texts on it. It grows into the head of its story, which slides up below it. */
export const RoundedImageCard = memo(function RoundedImageCard({
  contents = {},
  textOverlay = {},
  index,
  ...card
}: RoundedImageCardProps) {
  const { Image, Title, Subtitle } = contents;
  const window = useAppWindow();
  // In a window 400 wide, card 0 starts at 400, card 1 at -400, and card 2 or one without an index
  // at 0, which is its final place.
  const start = startOf(index, window.width);
  const frame = useTransition({ translateX: start, translateY: 0, height: HEIGHT });
  const picture = useTransition({ scale: 1 });
  const texts = useTransition({ translateX: 0, translateY: 0 });
  const place = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (start === 0) return;
    // The card from the right sets off first, the one from the left 200 ms after it.
    const delay = start > 0 ? 500 : 700;
    frame.moveTo({ translateX: 0 }, { delay, duration: 600, easing: 'ease-in-out-quart' });
  }, [frame, start]);

  // The position is known only in the callback, so all movement starts there. A card measured at y
  // = 300 gets translateY 25 - 300 = -275, which puts its top at 25.
  const makeRoom = () =>
    place.current?.measureInWindow((_x, y) => {
      frame.moveTo({ translateY: TOP - y, height: 800 }, { duration: 700, easing: 'ease-in-out-quart' });
      picture.moveTo({ scale: 1.15 }, { duration: 500, easing: 'ease-out' });
      texts.moveTo({ translateX: -15, translateY: 20 }, { duration: 500, easing: 'ease-out' });
    });
  // Has to undo each value that makeRoom changes; one left out here would stay enlarged or shifted
  // after the story has gone.
  const onBack = () => {
    frame.moveTo({ translateY: 0, height: HEIGHT }, { duration: 700, easing: 'ease-in-out-quart' });
    picture.moveTo({ scale: 1 }, { duration: 600, easing: 'ease-out' });
    texts.moveTo({ translateX: 0, translateY: 0 }, { duration: 600, easing: 'ease-out' });
  };
  const { press } = useCard(card, { makeRoom, handsOnGradient: true, over: { animateScroll: true, onBack } });
  return (
    <Animated.View style={[styles.frame, frame.style]}>
      <View ref={place} style={styles.fill}>
        <PressArea onPress={press} style={[styles.fill, styles.shadow]}>
          <View style={styles.rounded}>
            <Animated.Image source={Image?.source} style={[styles.picture, picture.style]} />
          </View>
          <View style={styles.text}>
            <Animated.View style={[styles.fill, placeTexts(textOverlay), texts.style]}>
              {Title && <TextBlock {...Title} />}
              {Subtitle && <TextBlock {...Subtitle} />}
            </Animated.View>
          </View>
        </PressArea>
      </View>
    </Animated.View>
  );
});

/**
 * The text area keeps its 400 points while the frame grows to 800, so texts aligned to the bottom
 * do not sink with the frame's lower edge. The picture lies in an absolutely filled box and grows
 * along.
 */
const styles = StyleSheet.create({
  frame: { marginTop: 20, paddingHorizontal: 20, backgroundColor: '#fff' },
  fill: { flex: 1 },
  shadow: { borderRadius: 15, boxShadow: '0 7px 7.5px rgba(0, 0, 0, 0.24)' },
  rounded: { ...StyleSheet.absoluteFill, borderRadius: 15, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  text: { height: HEIGHT },
});
