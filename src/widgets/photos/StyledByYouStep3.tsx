/*
 * Collects a name, an email address and two switches, and passes them to `onSubmit`. `useForm`
 * holds the values; the text fields take their props from it by name, while the switches write
 * theirs with `setFieldValue`. Consent stands outside the schema: while `agree` is off, the button
 * is disabled and the form's own submit does nothing. The sending itself is the parent's work.
 */
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { keyboardShouldPersistTaps } from '@src/widgets/forms/form-options';
import { defineSchema, emailRequirements, firstNameRequirements } from '@src/widgets/forms/rules';
import { SwitchRow } from '@src/widgets/forms/SwitchRow';
import { useForm } from '@src/widgets/forms/use-form';
import { EmailField } from '@src/widgets/sign-in/EmailField';
import { FormColumn } from '@src/widgets/sign-in/FormColumn';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DisconnectButton } from './DisconnectButton';
import type { OpenedSource } from './use-photo-sources';

const texts = keys.stylesByYou;

/**
 * The switches have no rule here: `subscribe` may stay off, and `agree` is checked where the form
 * is submitted.
 */
const schema = defineSchema({ displayName: firstNameRequirements, email: emailRequirements });

/**
 * Both switches start off, so consent takes an act of the shopper. `SwitchRow` isn't told of these
 * values, so one that started as true here would not be drawn accordingly.
 */
const initialValues = { displayName: '', email: '', subscribe: false, agree: false };

/**
 * Follows `initialValues`, so a field added there becomes part of what `onSubmit` gets. `agree` is
 * in it as well, though the parent doesn't send it on.
 */
export type Contributor = typeof initialValues;

interface StyledByYouStep3Props {
  source: OpenedSource;
  onBack: () => void;
  /**
   * The parent catches a failed sending itself, so its promise resolves then, too, and this step
   * stays in view.
   */
  onSubmit: (contributor: Contributor) => Promise<void>;
}

/** The shopper tells who they are, and sends their photos. */
export function StyledByYouStep3({ source, onBack, onSubmit }: StyledByYouStep3Props) {
  // Shared by both fields; the names are those of the schema, in the order in which the fields
  // stand.
  const inputs = useFormInputs('displayName', 'email');
  const form = useForm({ initialValues, schema, onSubmit });
  // Needed twice below: it disables the button, and it stops a submit that comes from
  // `FormColumn`, which doesn't pass through the button.
  const { agree } = form.values;
  return (
    <ScrollView {...keyboardShouldPersistTaps}>
      <FormColumn isBusy={form.isSubmitting} onSubmit={() => agree && form.submitForm()}>
        <BrandText style={styles.heading}>{TLi18n.string(texts.fillOutInfo)}</BrandText>
        <FormTextInput
          {...form.textInput('displayName')}
          inputs={inputs}
          containerStyles={styles.field}
          titleStyles={styles.fieldTitle}
          title={TLi18n.string(texts.formInputTitles.displayName)}
          required
          autoComplete="given-name"
          returnKeyType="next"
        />
        <EmailField
          {...form.textInput('email')}
          inputs={inputs}
          containerStyles={styles.field}
          titleStyles={styles.fieldTitle}
          title={TLi18n.string(texts.formInputTitles.email)}
          returnKeyType="next"
          onBlur={() => form.setFieldTouched('displayName')}
        />
        <SwitchRow
          title={TLi18n.string(texts.formInputTitles.subscribe)}
          style={styles.switch}
          titleStyle={styles.fieldTitle}
          containerActiveColor={palette.iconSuccess}
          onPress={(isOn) => form.setFieldValue('subscribe', isOn)}
        />
        <SwitchRow
          title={TLi18n.string(texts.formInputTitles.agree)}
          style={styles.switch}
          titleStyle={styles.fieldTitle}
          containerActiveColor={palette.iconSuccess}
          onPress={(isOn) => form.setFieldValue('agree', isOn)}
        />
        <View style={styles.buttons}>
          <CTAButton
            type={CTAButtonTypes.secondary}
            text={TLi18n.string(texts.back)}
            handleOnPress={onBack}
          />
          <CTAButton
            text={TLi18n.string(texts.submit)}
            disabled={!agree}
            style={!agree && styles.inactive}
            forceLoading={form.isSubmitting}
            handleOnPress={form.submitForm}
          />
          <DisconnectButton source={source} />
        </View>
      </FormColumn>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: 28, fontSize: 15, lineHeight: 21, textAlign: 'center' },
  // With the margin of each field, they are 30 apart.
  field: { paddingBottom: 2 },
  fieldTitle: { fontSize: 12 },
  switch: { marginBottom: 37 },
  buttons: { gap: 20 },
  inactive: { borderColor: palette.buttonInactive, backgroundColor: palette.buttonInactive },
});
