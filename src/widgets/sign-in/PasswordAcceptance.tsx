import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { passwordRequirements } from '@src/widgets/forms/rules';
import { StyleSheet, View } from 'react-native';
import { SmartValidationCheckMark } from './SmartValidationCheckMark';

interface PasswordAcceptanceProps {
  password?: string;
}

/** Which of the rules for a password the typed one meets already. It stands under the password's field. */
export const PasswordAcceptance = ({ password = '' }: PasswordAcceptanceProps) => (
  <View style={styles.list}>
    {passwordRequirements.map(({ text, regex }) => {
      const meetsCriteria = regex.test(password);
      return (
        <View
          key={text}
          accessible
          role="checkbox"
          aria-checked={meetsCriteria}
          aria-disabled
          // There is nothing here for the keyboard to press.
          tabIndex={-1}
          style={styles.rule}
        >
          <SmartValidationCheckMark meetsCriteria={meetsCriteria} />
          <BrandText style={[styles.text, meetsCriteria && styles.met]}>{text}</BrandText>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8, marginTop: -6, marginBottom: 28 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, color: palette.textSecondary, fontSize: 13, fontWeight: '400' },
  met: { color: palette.textSuccess, fontFamily: fonts.ghotamMedium },
});
