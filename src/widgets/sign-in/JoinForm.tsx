/*
 * Draws the fields for a new account and judges them by the schema. Each change goes into the
 * state that useForm holds, and an effect hands the values on to the parent, which decides what to
 * do with them. Sending runs createAccount, and the form is emptied only when that answers true.
 * The password field and its list of rules read the same values, so the list follows the typing.
 */
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import {
  defineSchema,
  emailRequirements,
  firstNameRequirements,
  lastNameRequirements,
  regexSchemaPresets,
} from '@src/widgets/forms/rules';
import { SwitchRow } from '@src/widgets/forms/SwitchRow';
import { useForm } from '@src/widgets/forms/use-form';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { EmailField } from './EmailField';
import { FormColumn } from './FormColumn';
import { type JoinNowFormValues, noEntries } from './join-entries';
import { PasswordAcceptance } from './PasswordAcceptance';
import { PasswordField } from './PasswordField';

const { joinNowForm, signInSection } = keys;
const text = TLi18n.string;

const { createAccountPassword, confirm } = regexSchemaPresets();
/**
 * There is no rule for subscribe, so an untouched switch doesn't hold up the form.
 */
const schema = defineSchema({
  firstName: firstNameRequirements,
  lastName: lastNameRequirements,
  email: emailRequirements,
  password: createAccountPassword,
  confirm,
});

interface JoinFormProps {
  /** Those that aren't empty are judged at once. */
  initialValues: JoinNowFormValues;
  onChange: (values: JoinNowFormValues) => void;
  /** Tells whether there is an account now. */
  createAccount: (values: JoinNowFormValues) => Promise<boolean>;
  onLogInPress: () => void;
}

export function JoinForm({ initialValues, onChange, createAccount, onLogInPress }: JoinFormProps) {
  const inputs = useFormInputs('firstName', 'lastName', 'email', 'password', 'confirm');
  // An entry counts as touched when it isn't empty: a stored firstName of 'Ann' beside an empty
  // email gives true for the first and false for the second. Validation on mount then has the
  // errors ready for those touched fields.
  const form = useForm({
    initialValues,
    initialTouched: Object.fromEntries(
      Object.entries(initialValues).map(([name, entry]) => [name, Boolean(entry)]),
    ),
    validateOnMount: true,
    schema,
    onSubmit: async (entered) => {
      // The screen may stay, and must not show the password to whoever comes next.
      if (await createAccount(entered)) form.resetForm({ values: noEntries, touched: {} });
    },
  });
  const { values } = form;
  // The parent may pass a new function at each render. As an effect event it is called in its
  // latest form without being a dependency, so the effect runs on mount and when the values
  // change, not after every render.
  const tellChange = useEffectEvent(onChange);
  useEffect(() => {
    tellChange(values);
  }, [values]);

  // What the five text fields have in common. It is spread first in each of them, so a prop
  // written after it wins.
  const field = (name: keyof typeof joinNowForm.inputTitles) => ({
    ...form.textInput(name),
    inputs,
    title: text(joinNowForm.inputTitles[name]),
    required: true,
    requiredSymbolStyles: styles.required,
    returnKeyType: 'next' as const,
  });
  // Called when the password field is left. Whoever went straight to it has passed over the names
  // and the address, and these are now judged as if they had been visited.
  const judgeFieldsAbove = () => {
    for (const name of ['firstName', 'lastName', 'email']) form.setFieldTouched(name);
  };
  return (
    <FormColumn isBusy={form.isSubmitting} onSubmit={form.submitForm}>
      <FormTextInput {...field('firstName')} autoComplete="given-name" />
      <FormTextInput {...field('lastName')} autoComplete="family-name" />
      <EmailField {...field('email')} />
      <PasswordField {...field('password')} autoComplete="new-password" onBlur={judgeFieldsAbove} />
      <PasswordAcceptance password={values.password} />
      <PasswordField {...field('confirm')} autoComplete="new-password" onSubmitEditing={form.submitForm} />
      <SwitchRow
        title={text(joinNowForm.mailingListSignUp)}
        state={values.subscribe}
        onPress={(isOn) => form.setFieldValue('subscribe', isOn)}
      />
      <CTAButton
        text={text(joinNowForm.header)}
        forceLoading={form.isSubmitting}
        handleOnPress={form.submitForm}
      />
      <CTAButton
        type={CTAButtonTypes.underline}
        text={text(signInSection.logIn)}
        handleOnPress={onLogInPress}
      />
    </FormColumn>
  );
}

const styles = StyleSheet.create({ required: { color: palette.iconError } });
