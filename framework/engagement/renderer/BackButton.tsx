/*
 * Joins the back arrow to the closing of a story: the props go whole to the hook, and the function
 * that it returns becomes the arrow's press handler.
 */
import { memo } from 'react';
import type { ViewStyle } from 'react-native';
import { BackArrow, type BackArrowProps } from './BackArrow';
import type { ScreenProps } from './screen';
import { useCloseStory } from './use-close-story';

interface BackButtonProps extends Pick<ScreenProps, 'id' | 'discoverPath'>, Pick<BackArrowProps, 'style'> {
  backArrowPositionStyle?: ViewStyle;
  backArrowPosition?: ViewStyle;
}

/** The way out of a story, over its beginning. */
export const BackButton = memo(function BackButton(props: BackButtonProps) {
  const { style, backArrowPositionStyle, backArrowPosition } = props;
  const close = useCloseStory(props);
  // Where both position styles set the same field, the later one wins, and both win over the
  // arrow's default place.
  return <BackArrow style={style} placeStyle={[backArrowPositionStyle, backArrowPosition]} onPress={close} />;
});
