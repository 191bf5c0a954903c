import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import { Form, type FormProps } from '@framework/components/forms/Form';
import { type FieldsOptions, literal } from '@framework/components/forms/field-options';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** What the owner may change of the sheet. */
export interface FeedbackSheetLook {
  /** Options that are given for a field take the place of all its own. */
  fieldOptions?: FieldsOptions;
  closeButtonProps?: ButtonProps;
  submitButtonProps?: ButtonProps;
  modalTitleStyle?: StyleProp<TextStyle>;
  renderModalTitle?: () => ReactNode;
  /** Draws something between the title and the form. */
  renderModalBody?: () => ReactNode;
  successMessage?: string;
  successMessageStyle?: StyleProp<TextStyle>;
  renderSuccessMessage?: () => ReactNode;
  errorMessage?: string;
  errorMessageStyle?: StyleProp<TextStyle>;
  renderErrorMessage?: () => ReactNode;
  modalContainerStyle?: StyleProp<ViewStyle>;
}

interface FeedbackSheetProps extends FeedbackSheetLook, Pick<FormProps, 'onSubmit'> {
  title: string;
  /** What has become of the report. */
  outcome?: 'delivered' | 'failed';
  onClose: () => void;
}

export function FeedbackSheet({ title, outcome, onSubmit, onClose, ...look }: FeedbackSheetProps) {
  const { i18n, keys } = useEdition();
  const { form, actions } = keys.tessel.feedback;
  const text = i18n.string;
  return (
    <SafeAreaView style={[styles.container, look.modalContainerStyle]}>
      <View style={styles.header}>
        <View style={styles.half}>
          {look.renderModalTitle ? (
            look.renderModalTitle()
          ) : (
            <Text role="heading" style={[styles.title, look.modalTitleStyle]}>
              {title}
            </Text>
          )}
        </View>
        <View style={[styles.half, styles.end]}>
          <Button title={text(actions.submit.cancelBtn)} onPress={onClose} {...look.closeButtonProps} />
        </View>
      </View>
      {look.renderModalBody?.()}
      {outcome === 'delivered' &&
        (look.renderSuccessMessage ? (
          look.renderSuccessMessage()
        ) : (
          <Text role="status" style={[styles.message, look.successMessageStyle]}>
            {look.successMessage || text(actions.submit.success)}
          </Text>
        ))}
      {outcome === 'failed' &&
        (look.renderErrorMessage ? (
          look.renderErrorMessage()
        ) : (
          <Text role="alert" style={[styles.message, styles.error, look.errorMessageStyle]}>
            {look.errorMessage || text(actions.submit.failure)}
          </Text>
        ))}
      {outcome !== 'delivered' && (
        <Form
          fieldsTypes={{ email: 'text', feedback: 'text' }}
          fieldsOptions={{
            email: {
              ...literal,
              label: text(form.email.label),
              placeholder: text(form.email.placeholder),
              error: text(form.email.error),
              keyboardType: 'email-address',
            },
            feedback: {
              label: text(form.feedback.label),
              error: text(form.feedback.error),
              multiline: true,
            },
            ...look.fieldOptions,
          }}
          onSubmit={onSubmit}
        >
          {(submit) => (
            <Button title={text(actions.submit.actionBtn)} onPress={submit} {...look.submitButtonProps} />
          )}
        </Form>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, padding: 10 },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  half: { flex: 1 },
  end: { alignItems: 'flex-end' },
  title: { fontSize: 18, fontWeight: 'bold' },
  message: { marginVertical: 10 },
  error: { color: 'red' },
});
