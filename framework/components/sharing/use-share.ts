import { useEdition } from '@framework/components/edition';
import { Alert } from '@framework/components/layers/Alert';
import { type ShareContent, share } from '@platform/sharing';
import type { ShareOptions } from 'react-native';

/** Opens the share sheet. A browser that has none gets the link into the clipboard, and the shopper is told so. */
export function useShare() {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.shareButton;
  return async (content: ShareContent, options?: ShareOptions): Promise<void> => {
    try {
      const outcome = await share(content, options);
      if (outcome === 'copied') Alert.alert(`${i18n.string(texts.copied)}: ${content.url}`);
    } catch (error) {
      const { message } = error as Error;
      if (message === 'Share is not supported in this browser') Alert.alert(i18n.string(texts.notSupported));
      else if (message === 'The link could not be copied') Alert.alert(i18n.string(texts.notCopied));
      else console.warn('Nothing could be shared', error);
    }
  };
}
