/*
 * Shows a story's picture over the whole card and animates the way into the story and back. A tap
 * and a swipe up share one press handler, which is given makeRoom to clear the texts, the page
 * counter and the title, and onBack to restore them. Sideways scrolling is switched off on the way
 * in and on again on the way back. The counter, the title and the scroll switch belong to the
 * surrounding screen and may be absent.
 */
import { fillingPicture } from '@framework/components/filling-picture';
import { type Transition, useTransition } from '@framework/components/layers/use-transition';
import type { PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { type CardProps, useCard } from '@framework/engagement/blocks/press/use-card';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { withoutUndefined } from '@framework/without-undefined';
import { useIsInView } from '@platform/navigation';
import { memo, useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { GestureHandler } from './GestureHandler';

interface FullScreenImageCardProps extends CardProps {
  contents?: { Image?: Pick<PictureProps, 'source'>; Eyebrow?: TextProps; Headline?: TextProps };
  isNew?: boolean;
  /** Its story is told of it. */
  storyType?: string;

  // Given by a screen that shows one card at a time.
  AnimatedPageCounter?: Transition;
  AnimatedNavTitle?: Transition;
  setScrollEnabled?: (isEnabled: boolean) => void;
}

/** A picture that fills the screen. A tap or a swipe up opens its story, and the texts give way. */
export const FullScreenImageCard = memo(function FullScreenImageCard({
  contents = {},
  isNew = false,
  storyType,
  AnimatedPageCounter: counter,
  AnimatedNavTitle: title,
  setScrollEnabled,
  ...card
}: FullScreenImageCardProps) {
  const { Image, Eyebrow, Headline } = contents;
  // Picture and texts have separate transitions because they move differently: the picture grows
  // and dims over 700 ms, while the texts are gone after 320.
  const picture = useTransition({ scale: 1, opacity: 1 });
  const texts = useTransition({ opacity: 1 });

  // Stays undefined for a card without a story, so that adding storyType doesn't make up an empty
  // one.
  const story = card.story && { ...card.story, storyType };
  const makeRoom = () => {
    setScrollEnabled?.(false);
    // The picture keeps still for a story with tabbed items. An empty list counts as having none,
    // and then the picture does move.
    if (!story?.tabbedItems?.length) {
      picture.moveTo({ scale: 1.2, opacity: 0.75 }, { duration: 700, easing: 'ease-out' });
    }
    texts.moveTo({ opacity: 0 }, { duration: 320 });
    counter?.moveTo({ opacity: 0 }, { duration: 400 });
    title?.moveTo({ opacity: 0, translateY: -10 }, { duration: 400 });
  };
  // Must undo everything makeRoom does; a new movement there needs its counterpart here. It can
  // run more than once for one return, since it is both handed on in over and called by the effect
  // below, so it moves to fixed values and never toggles.
  const onBack = () => {
    setScrollEnabled?.(true);
    picture.moveTo({ scale: 1, opacity: 1 }, { duration: 600, easing: 'ease-out' });
    // One target serves all three: translateY 0 brings the title back from -10, and the others
    // were never shifted.
    for (const part of [texts, counter, title]) {
      part?.moveTo({ opacity: 1, translateY: 0 }, { duration: 400 });
    }
  };
  const isInView = useIsInView();
  // Lets the cleanup call the latest onBack without making it a dependency. As a dependency it
  // would change with each render and set off the cleanup while the card is still covered.
  const comeBack = useEffectEvent(onBack);
  useEffect(() => {
    // What lay over the card is gone when this effect is.
    if (!isInView) return () => comeBack();
  }, [isInView]);

  const over = withoutUndefined({ animate: true, cardPosition: card.position, onBack });
  // The story with its storyType replaces the card's own, so it has to come after the spread.
  const { press } = useCard({ ...card, story }, { makeRoom, handsOnGradient: true, over });
  return (
    <GestureHandler onSwipe={press} setScrollEnabled={setScrollEnabled}>
      <PressArea onPress={press} style={[styles.card, card.containerStyle]}>
        <Animated.Image
          source={Image?.source}
          accessibilityIgnoresInvertColors
          style={[styles.picture, picture.style]}
        />
        <Animated.View style={[styles.texts, texts.style]}>
          {isNew && (
            <View style={styles.badge}>
              <Text style={styles.new}>NEW</Text>
            </View>
          )}
          {Eyebrow && <TextBlock {...Eyebrow} />}
          {Headline && <TextBlock {...Headline} />}
        </Animated.View>
      </PressArea>
    </GestureHandler>
  );
});

const styles = StyleSheet.create({
  card: { flex: 1, flexBasis: 'auto', overflow: 'hidden', backgroundColor: '#000' },
  picture: fillingPicture,
  texts: { flex: 1, justifyContent: 'flex-end', marginBottom: 40, marginHorizontal: 25 },
  badge: {
    width: 40,
    marginBottom: 13,
    padding: 2,
    paddingTop: 5,
    alignItems: 'center',
    backgroundColor: '#c41230',
  },
  new: { fontFamily: 'Interstate-Bold', fontSize: 12, textAlign: 'center', color: '#fff' },
});
