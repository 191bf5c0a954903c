/*
 * Shows a title, a message and a picture once the photos are sent. It has no buttons of its own:
 * `StyledByYou` draws those below it, and mounts it only after the sending has succeeded.
 */
import { useAnnouncement } from '@framework/components/use-announcement';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Icon } from '@src/widgets/Icon';
import { ScrollView, StyleSheet } from 'react-native';

const texts = keys.stylesByYou;

/** The photos have arrived. */
export function StyledByYouStep4() {
  // Held once, so that the words announced and the words shown are the same.
  const message = TLi18n.string(texts.successMessage);
  useAnnouncement(message);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <BrandText style={styles.title}>{TLi18n.string(texts.success)}</BrandText>
      <BrandText role="alert" style={styles.message}>
        {message}
      </BrandText>
      <Icon icon="successLarge" size={165} style={styles.picture} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 20 },
  title: { fontFamily: fonts.bebasNeue, fontSize: 45, lineHeight: 54 },
  message: { fontSize: 15, lineHeight: 21, textAlign: 'center' },
  picture: { marginTop: 54 },
});
