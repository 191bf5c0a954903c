import { fillingPicture } from '@framework/components/filling-picture';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, background, palette } from '@src/theme';
import { TitleText } from '@src/widgets/frame/TitleText';
import { Image, StyleSheet, View } from 'react-native';
import { AccountMenu } from './AccountMenu';
import { headerItems } from './menu-items';

/** Greets the customer. */
export const AccountHeader = ({ name = '' }: { name?: string }) => (
  <View style={styles.header}>
    <Image source={background.account} style={styles.picture} />
    <View style={styles.box}>
      <Image source={assetsImages.logo} style={styles.logo} />
      <TitleText style={styles.greeting}>{TLi18n.string(keys.account.greeting, { name })}</TitleText>
      <AccountMenu items={headerItems} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: 90, paddingBottom: 30, paddingHorizontal: 20 },
  picture: fillingPicture,
  box: {
    alignItems: 'center',
    paddingTop: 30,
    borderWidth: 1,
    // The menu ends with a line of its own.
    borderBottomWidth: 0,
    borderColor: palette.separatorPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  logo: { width: 160, height: 19 },
  greeting: {
    marginVertical: 24,
    marginHorizontal: 20,
    fontSize: 28,
    lineHeight: 34,
    textTransform: 'uppercase',
  },
});
