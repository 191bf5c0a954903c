import { fillingPicture } from '@framework/components/filling-picture';
import { keys, TLi18n } from '@src/i18n';
import { background, textStyles } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { Image, StyleSheet, Text, View } from 'react-native';

/** Leads a guest to a wishlist of their own. The screen shows it as soon as they are signed in. */
export function WishlistNotSignInComponent() {
  const signInGate = useSignInGate({ joinDelay: 800, waitForJoin: true, isForWishlist: false });
  const enter = useOneAtATime(signInGate);
  return (
    <View style={styles.screen}>
      <Image source={background.wishlistNotSignIn} style={styles.picture} />
      <View style={styles.panel}>
        <Text style={styles.text}>{TLi18n.string(keys.wishlist.login)}</Text>
        <CTAButton text={TLi18n.string(keys.signInSection.logIn)} handleOnPress={() => enter()} />
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={TLi18n.string(keys.wishlist.createAccount)}
          handleOnPress={() => enter({ isNew: true })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: fillingPicture,
  panel: {
    justifyContent: 'flex-end',
    alignSelf: 'center',
    gap: 16,
    width: 335,
    maxWidth: '90%',
    height: '75%',
  },
  text: {
    ...textStyles.common,
    alignSelf: 'center',
    maxWidth: 300,
    fontSize: 14,
    textAlign: 'center',
  },
});
