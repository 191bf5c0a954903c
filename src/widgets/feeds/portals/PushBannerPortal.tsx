import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { IconButton } from '@src/widgets/buttons/IconButton';
import { StyleSheet, View } from 'react-native';
import { usePushBanner } from './use-push-banner';

const texts = keys.forYou.notifications;

/** Asks to let the app send messages, until that is allowed or the shopper has closed it. */
export function PushBannerPortal() {
  const { isWanted, allow, dismiss } = usePushBanner();
  if (!isWanted) return null;
  return (
    <View style={styles.panel}>
      <BrandText role="heading" style={styles.title}>
        {TLi18n.string(texts.title)}
      </BrandText>
      <BrandText style={styles.text}>{TLi18n.string(texts.text)}</BrandText>
      <CTAButton text={TLi18n.string(texts.allow)} style={styles.button} handleOnPress={allow} />
      <IconButton
        icon="closeBlack"
        iconProps={{ size: 15 }}
        aria-label={TLi18n.string(keys.general.dismiss)}
        style={styles.close}
        onPress={dismiss}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { margin: 20, paddingVertical: 16, paddingHorizontal: 20, backgroundColor: palette.sand },
  title: { marginRight: 30, fontFamily: fonts.ghotamBold, fontSize: 16, lineHeight: 22, letterSpacing: 0.5 },
  text: { marginBottom: 8, fontSize: 14, lineHeight: 20 },
  button: { alignSelf: 'flex-start', minHeight: 42, paddingHorizontal: 12, borderRadius: 42 },
  close: { position: 'absolute', top: 16, right: 16 },
});
