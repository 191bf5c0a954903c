import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Button } from '@src/widgets/Button';
import { StyleSheet, View } from 'react-native';

/** Offers to take off the wishlist what is sold out. */
export const UnavailableItems = ({ onRemoveAll }: { onRemoveAll: () => void }) => (
  <View style={styles.row}>
    <BrandText style={styles.text}>{TLi18n.string(keys.account.notAvailable)}</BrandText>
    <Button
      title={TLi18n.string(keys.account.removeButtonTitle)}
      style={styles.button}
      titleStyle={styles.buttonTitle}
      onPress={onRemoveAll}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginHorizontal: 20,
    paddingVertical: 30,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  text: {
    flexShrink: 1,
    maxWidth: 230,
    color: palette.textError,
    fontFamily: fonts.ghotamMedium,
    fontSize: 16,
    lineHeight: 24,
  },
  button: { width: 95, height: 30, borderRadius: 100, backgroundColor: palette.textError },
  buttonTitle: { color: palette.textNotification, fontFamily: fonts.bebasNeue, fontSize: 13, lineHeight: 16 },
});
