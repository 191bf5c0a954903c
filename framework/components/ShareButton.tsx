/*
 * A press hands the content to the platform's share function and waits for its outcome. An alert
 * appears only when the link was copied instead, or when one of two known errors is thrown. The
 * labels and messages come from the current edition's texts.
 */
import { type ShareContent, share } from '@platform/sharing';
import { memo, type ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, TouchableOpacity } from 'react-native';
import { Alert } from './Alert';
import { useEdition } from './edition';
import { pictures } from './pictures';

interface ShareButtonProps {
  content: ShareContent;
  /**
   * Spread after the content, so a dialogTitle here wins over the one in content.
   */
  options?: Pick<ShareContent, 'dialogTitle'>;
  renderShareIcon?: () => ReactNode;
  /** Of the kit's icon. */
  style?: StyleProp<ImageStyle>;
}

/** Opens the share sheet. A browser that has none gets the link into the clipboard, and the shopper is told so. */
export const ShareButton = memo(function ShareButton({
  content,
  options,
  renderShareIcon,
  style,
}: ShareButtonProps) {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.shareButton;
  // It catches what share throws, so a failed attempt doesn't end as an unhandled rejection.
  const press = async () => {
    try {
      const outcome = await share({ ...content, ...options });
      if (outcome === 'copied') Alert.alert(`${i18n.string(texts.copied)}: ${content.url}`);
    } catch (error) {
      // Errors are told apart by their exact message. These strings have to match those of the
      // sharing module, or the alert no longer appears. Any other error ends here without one.
      const { message } = error as Error;
      if (message === 'Share is not supported in this browser') Alert.alert(i18n.string(texts.notSupported));
      if (message === 'The link could not be copied') Alert.alert(i18n.string(texts.notCopied));
    }
  };
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={i18n.string(texts.text)} onPress={press}>
      {renderShareIcon ? renderShareIcon() : <Image source={pictures.share} style={[styles.icon, style]} />}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ icon: { width: 19, height: 23 } });
