/*
 * Draws a share icon, with a label below it if the block asks for one, and opens sharing through
 * useShare when pressed. The press is reported to the tracker before sharing starts, and both get
 * the same URL from the block. The component keeps no state of its own.
 */
import { pictures } from '@framework/components/pictures';
import { useShare } from '@framework/components/sharing/use-share';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import {
  Image,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { type IconStyle, useIconSize } from './icon-size';
import { trackPress } from './track-press';

interface ShareProps extends BlockProps {
  sharedUrl?: string;
  showLabel?: boolean;
  styles?: { outerContainerStyles?: ViewStyle; imageStylesDefault?: IconStyle; labelStyles?: TextStyle };
}

/**
 * Offers a URL for sharing at a press. Its styles are taken out of the props first, so the tracker
 * gets the block's data without them.
 */
export const InteractiveShare = memo(function InteractiveShare({ styles: own = {}, ...props }: ShareProps) {
  // The accessibility label replaces the name that is read out, not the visible text, which stays
  // 'Share'.
  const { sharedUrl, showLabel = false, accessibilityLabel = 'Share', bgPadding } = props;
  const share = useShare();
  // A square side, from the width in per cent and the height of the window; resizeMode 'contain'
  // then fits the picture into it without stretching.
  const size = useIconSize(own.imageStylesDefault, bgPadding);
  const press = () => {
    // Counts the press itself, so a shopper who then shares nothing has been counted too.
    trackPress(props, { clickType: 'share-clicked', sharedUrl });
    void share({ message: 'Share Message', url: sharedUrl, title: sharedUrl });
  };
  return (
    <View style={[styles.box, own.outerContainerStyles]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        activeOpacity={0.8}
        style={styles.button}
        onPress={press}
      >
        <Image
          source={pictures.share}
          resizeMode="contain"
          tintColor={own.imageStylesDefault?.tintColor}
          style={size}
        />
        {showLabel && <Text style={[styles.label, own.labelStyles]}>Share</Text>}
      </TouchableOpacity>
    </View>
  );
});

/**
 * Both levels centre their content: the box places the button, and the button places the icon
 * above its label.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  button: { alignItems: 'center' },
  label: { marginTop: 8, fontSize: 12, fontWeight: '500', color: '#000' },
});
