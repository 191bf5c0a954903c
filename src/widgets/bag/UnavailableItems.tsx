import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Button } from '@src/widgets/buttons/Button';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface UnavailableItemsProps {
  message: string;
  buttonTitle: string;
  onRemoveAll: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Offers to take away all at once what is sold out. */
export const UnavailableItems = ({ message, buttonTitle, onRemoveAll, style }: UnavailableItemsProps) => (
  <View style={[styles.row, style]}>
    <BrandText style={styles.message}>{message}</BrandText>
    <Button title={buttonTitle} style={styles.button} titleStyle={styles.buttonTitle} onPress={onRemoveAll} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    marginHorizontal: 20,
  },
  message: {
    flexShrink: 1,
    maxWidth: 240,
    color: palette.textError,
    fontFamily: fonts.ghotamMedium,
    fontSize: 16,
    lineHeight: 24,
  },
  button: { width: 95, height: 32, borderRadius: 100, backgroundColor: palette.textError },
  buttonTitle: {
    color: palette.textNotification,
    fontFamily: fonts.bebasNeue,
    fontSize: 13,
    lineHeight: 16,
    textTransform: 'uppercase',
  },
});
