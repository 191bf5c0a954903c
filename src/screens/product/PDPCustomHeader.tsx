import { ShareButton } from '@framework/components/sharing/ShareButton';
import type { ShareContent } from '@platform/sharing';
import { isIos } from '@src/common/platform-flags';
import { palette } from '@src/theme';
import { ScreenBackArrow } from '@src/widgets/frame/ScreenBackArrow';
import { Icon } from '@src/widgets/Icon';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface PDPCustomHeaderProps {
  /** How far the content below is scrolled. */
  scrollY: Animated.Value;
  handleIconLeftPress: () => void;
  /** What the icon on the right shares. */
  content: ShareContent;
}

/** The way back and the way to share, over the pictures of a product. Their ground comes with the scrolling. */
export function PDPCustomHeader({ scrollY, handleIconLeftPress, content }: PDPCustomHeaderProps) {
  const { top } = useSafeAreaInsets();
  const height = scrollY.interpolate({ inputRange: [0, 1], outputRange: [1, 100], extrapolate: 'identity' });
  return (
    <View style={styles.header}>
      <Animated.View style={[styles.ground, { height, maxHeight: isIos ? 100 : top + 60 }]} />
      <View style={[styles.bar, { marginTop: isIos ? 60 : top + 20 }]}>
        <ScreenBackArrow goBack={handleIconLeftPress} />
        <ShareButton
          content={content}
          renderShareIcon={() => <Icon icon="shareWish" style={styles.share} />}
        />
      </View>
    </View>
  );
}

/** For what scrolls below it, as `belowFloatingBar` is. */
export const belowHeader = { scrollPaddingTop: 65 } as ViewStyle;

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, zIndex: 1, width: '100%', pointerEvents: 'box-none' },
  ground: { position: 'absolute', width: '100%', backgroundColor: palette.systemBackgroundPrimary },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 24,
    marginLeft: 20,
    marginRight: 10,
    pointerEvents: 'box-none',
  },
  // Room for a finger.
  share: { margin: 10 },
});
