import { fillingPicture } from '@framework/components/filling-picture';
import { getCurrentRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, background } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { Image, StyleSheet, View } from 'react-native';
import { AccountMenu } from './AccountMenu';
import { getGuestAccountMenuItems } from './menu-items';

const items = getGuestAccountMenuItems(getCurrentRegion());

/** Leads a guest to an account of their own. The tab shows it as soon as they are signed in. */
export function GuestLanding() {
  const signInGate = useSignInGate({ joinDelay: 800, waitForJoin: true, isForWishlist: false });
  const enter = useOneAtATime(signInGate);
  return (
    <ScreenWrapper scroll>
      <View style={styles.hero}>
        <Image source={background.guest} style={styles.picture} />
        <Image source={assetsImages.logoGuest} style={styles.logo} />
        <BrandText style={styles.text}>{TLi18n.string(keys.account.guestGreeting)}</BrandText>
        <CTAButton text={TLi18n.string(keys.account.ctaLogin)} handleOnPress={() => enter()} />
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={TLi18n.string(keys.account.ctaCreateAccount)}
          handleOnPress={() => enter({ isNew: true })}
        />
      </View>
      <AccountMenu items={items} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  hero: { justifyContent: 'flex-end', gap: 16, height: 486, paddingVertical: 30, paddingHorizontal: 20 },
  picture: fillingPicture,
  logo: { alignSelf: 'center', width: 220, height: 26 },
  text: { marginBottom: 14, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
