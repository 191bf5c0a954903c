import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { StyleSheet } from 'react-native';

/** Follows a list to choose from, for what isn't on it yet. */
export const AddRow = ({ text }: { text: string }) => (
  <Touchable style={styles.row}>
    <BrandText style={styles.text}>{text}</BrandText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: 22,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  text: { fontFamily: fonts.ghotamMedium, fontSize: 14 },
});
