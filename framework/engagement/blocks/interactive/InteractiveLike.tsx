/*
 * Draws a heart as a toggle whose state lives in useLikeInteraction, under the segmentation key of
 * the block. A press is first reported to the tracker and then passed to the hook; the picture,
 * its tint and the state told to assistive technology follow from the hook's liked on the next
 * render.
 */
import { chosenState } from '@framework/components/chosen-state';
import { pictures } from '@framework/components/pictures';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { type IconStyle, useIconSize } from './icon-size';
import { trackPress } from './track-press';
import { useLikeInteraction } from './use-like-interaction';

interface LikeProps extends BlockProps {
  likeData?: { segmentationKey?: string };
  styles?: {
    outerContainerStyles?: ViewStyle;
    imageStylesDefault?: IconStyle;
    /**
     * Just the tint, since a filled heart keeps the size of an empty one.
     */
    imageStylesSelected?: Pick<IconStyle, 'tintColor'>;
  };
}

/** A heart that shoppers fill, and empty again. */
export const InteractiveLike = memo(function InteractiveLike({ styles: own = {}, ...props }: LikeProps) {
  const { likeData: { segmentationKey = '' } = {}, accessibilityLabel = 'Like', bgPadding } = props;
  const { liked, likeMessage } = useLikeInteraction(segmentationKey, props);
  // Measured from the default style in both states, so the heart doesn't jump when it is pressed.
  const size = useIconSize(own.imageStylesDefault, bgPadding);
  const press = () => {
    trackPress(props, { clickType: 'like-clicked', segmentationKey, segmentationValue: liked });
    // Not waited for: the handler returns at once, and the heart changes when the hook's state
    // does.
    void likeMessage();
  };
  return (
    <View style={[styles.box, own.outerContainerStyles]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        {...chosenState(liked)}
        activeOpacity={0.8}
        onPress={press}
      >
        <Image
          source={liked ? pictures.heartFilled : pictures.heart}
          tintColor={(liked ? own.imageStylesSelected : own.imageStylesDefault)?.tintColor}
          style={size}
        />
      </TouchableOpacity>
    </View>
  );
});

/**
 * Puts the heart at the end of the row's width, unless outerContainerStyles aligns it otherwise.
 */
const styles = StyleSheet.create({ box: { alignItems: 'flex-end' } });
