import { useEdition } from '@framework/components/edition';
import { pictures } from '@framework/components/pictures';
import type { ShareContent } from '@platform/sharing';
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageStyle,
  type ShareOptions,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
} from 'react-native';
import { useShare } from './use-share';

interface ShareButtonProps {
  content: ShareContent;
  options?: ShareOptions;
  renderShareIcon?: () => ReactNode;
  /** Of the kit's icon. */
  style?: StyleProp<ImageStyle>;
}

export const ShareButton = memo(function ShareButton({
  content,
  options,
  renderShareIcon,
  style,
}: ShareButtonProps) {
  const { i18n, keys } = useEdition();
  const share = useShare();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={i18n.string(keys.tessel.shareButton.text)}
      onPress={() => share(content, options)}
    >
      {renderShareIcon ? renderShareIcon() : <Image source={pictures.share} style={[styles.icon, style]} />}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ icon: { width: 19, height: 23 } });
