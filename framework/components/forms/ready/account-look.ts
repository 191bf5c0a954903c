import type { FieldsStyleConfig } from '@framework/components/forms/field-options';
import { StyleSheet } from 'react-native';

const styles = StyleSheet.create({
  box: { borderRadius: 15, fontSize: 12, color: '#000' },
  wrongBox: { borderRadius: 15, fontSize: 12, color: '#7f0000' },
  error: { fontSize: 11 },
  button: { backgroundColor: '#867CDD', borderColor: '#473BC7', borderRadius: 5 },
});

/** How the forms look that change an account. Each given style takes the place of one of theirs. */
export const accountLook = (given?: FieldsStyleConfig) => ({
  fieldsStyleConfig: {
    textbox: { normal: styles.box, error: styles.wrongBox },
    errorBlock: styles.error,
    ...given,
  },
  submitButtonStyle: styles.button,
});
