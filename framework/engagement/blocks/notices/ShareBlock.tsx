/*
 * Draws an icon that opens the system's way of sharing a message or an address. What is to be
 * shared is passed on together with the dialog's heading at the time of the press. Icon, label and
 * styles can be replaced by the content, with defaults where it names none.
 */
import { pictures } from '@framework/components/pictures';
import { useShare } from '@framework/components/sharing/use-share';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { ShareContent } from '@platform/sharing';
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  StyleSheet,
  TouchableHighlight,
  View,
} from 'react-native';

/**
 * The title is taken out because it comes in as shareTitle here, and gets its usual name back when
 * it is shared.
 */
export interface ShareProps extends BlockProps, Omit<ShareContent, 'title'> {
  shareTitle?: string;
  /** Heading over Android's list of apps to share with. */
  dialogTitle?: string;
  imageSrc?: ImageSourcePropType;
  imageStyle?: ImageStyle;
  /** Shown behind the icon while it is pressed. */
  underlayColor?: string;
}

export const ShareBlock = memo(function ShareBlock(props: ShareProps) {
  const { message, url, shareTitle: title, dialogTitle = '', accessibilityLabel = 'Share' } = props;
  const { imageSrc = pictures.share, imageStyle, underlayColor, containerStyle } = props;
  const share = useShare();
  return (
    <View style={[styles.box, containerStyle]}>
      <TouchableHighlight
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        underlayColor={underlayColor}
        onPress={() => share({ message, url, title }, { dialogTitle })}
      >
        <Image source={imageSrc} resizeMode="cover" style={[styles.icon, imageStyle]} />
      </TouchableHighlight>
    </View>
  );
});

/**
 * The paddings fit the icon: 40 without 8 and 9 leaves its height of 23, and 60 without twice 20
 * leaves 20 for its width of 19.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 40,
    paddingTop: 8,
    paddingBottom: 9,
    paddingHorizontal: 20,
  },
  icon: { width: 19, height: 23 },
});
