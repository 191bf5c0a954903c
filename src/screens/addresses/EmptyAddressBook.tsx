import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { StyleSheet, View } from 'react-native';

const texts = keys.addressBookComponent;

export const EmptyAddressBook = () => (
  <View style={styles.box}>
    <BrandText style={styles.title}>{TLi18n.string(texts.thereAreNoSaved)}</BrandText>
    <BrandText style={styles.text}>{TLi18n.string(texts.youCanAdd)}</BrandText>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 10, marginTop: 20, padding: 20, backgroundColor: palette.systemBackgroundBanner },
  title: { fontFamily: fonts.bebasNeue, fontSize: 18, lineHeight: 24, letterSpacing: 1 },
  text: { fontSize: 14, lineHeight: 21 },
});
