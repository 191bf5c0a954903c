/*
 * Shows the app's form controls at work in three small forms, and beside them the rows and buttons
 * that go with saved entries. Account and Delivery follow one path: useForm takes the first values
 * and the schema, form.textInput or form.picker binds a field by its name, and the button calls
 * submitForm. Suburb does without useForm and keeps its typed text in plain state.
 */
import { Form } from '@platform/form';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { AutocompleteInput } from '@src/widgets/forms/AutocompleteInput';
import { FormDatePicker } from '@src/widgets/forms/FormDatePicker';
import { FormPicker } from '@src/widgets/forms/FormPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { hours } from '@src/widgets/forms/form-options';
import {
  defineSchema,
  firstNameRequirements,
  regexSchemaPresets,
  requiredText,
} from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { OrderReviewItem } from '@src/widgets/orders/OrderReviewItem';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { PasswordAcceptance } from '@src/widgets/sign-in/PasswordAcceptance';
import { PasswordField } from '@src/widgets/sign-in/PasswordField';
import { formatISO } from 'date-fns/formatISO';
import { useState } from 'react';
import { View } from 'react-native';
import type { Exhibits } from './samples';

/**
 * Taken off its object, so string is called without TLi18n as its this.
 */
const text = TLi18n.string;

const { postalCode, createAccountPassword } = regexSchemaPresets();
/**
 * The keys are field names: they must match those in initialValues and those given to
 * form.textInput, or a rule would have no field to judge.
 */
const accountSchema = defineSchema({
  firstName: firstNameRequirements,
  postalCode,
  password: createAccountPassword,
});

function Account() {
  // Names the fields in the order in which they are drawn. All three inputs get this one object.
  const inputs = useFormInputs('firstName', 'postalCode', 'password');
  // countryCode has a first value but no input here and no entry of its own in accountSchema, so
  // nothing the shopper types changes 'ca'.
  const form = useForm({
    initialValues: { firstName: '', postalCode: '', countryCode: 'ca', password: '' },
    schema: accountSchema,
    // The message is built in a callback because its onClose comes from Toast.show.
    onSubmit: ({ firstName }) =>
      Toast.show((onClose) => toastMessage({ message: `Saved for ${firstName}`, onClose })),
  });
  return (
    <Form onSubmit={form.submitForm}>
      <FormTextInput
        {...form.textInput('firstName')}
        inputs={inputs}
        title={text(keys.inputTitles.firstName)}
        required
        autoComplete="given-name"
        returnKeyType="next"
      />
      <FormTextInput
        {...form.textInput('postalCode')}
        inputs={inputs}
        title={text(keys.inputTitles.zip)}
        required
        placeholder="K1A 0B1"
        autoComplete="postal-code"
        returnKeyType="next"
      />
      <PasswordField
        {...form.textInput('password')}
        inputs={inputs}
        title={text(keys.signInSection.password)}
        autoComplete="new-password"
        onSubmitEditing={form.submitForm}
      />
      <PasswordAcceptance password={form.values.password} />
      <CTAButton text="Save" forceLoading={form.isSubmitting} handleOnPress={form.submitForm} />
    </Form>
  );
}

/**
 * The error text is looked up once, as the module loads, not when the check fails. The day has no
 * rule here, as it starts filled in.
 */
const deliverySchema = defineSchema({ hour: requiredText(text(keys.giftCard.emptyFieldError)) });

function Delivery() {
  // The day starts as today in local time, written as year-month-day without the time of day. The
  // hour starts as '', which requiredText is there to refuse, so a shopper has to choose one
  // before the form goes to onSubmit, here a noop.
  const form = useForm({
    initialValues: { day: formatISO(new Date(), { representation: 'date' }), hour: '' },
    schema: deliverySchema,
    onSubmit: noop,
  });
  return (
    <>
      <FormDatePicker {...form.picker('day')} title={text(keys.giftCard.date)} required />
      <FormPicker {...form.picker('hour')} items={hours} title={text(keys.giftCard.time)} required />
      <CTAButton text="Send" handleOnPress={form.submitForm} />
    </>
  );
}

/**
 * The names double as keys of the suggestions, so each may stand here once.
 */
const suburbs = ['New Farm', 'Newstead', 'Newport', 'Teneriffe'];

function Suburb() {
  const [typed, setTyped] = useState('');
  // Nothing typed gives no matches, as '' is falsy. 'New' gives New Farm, Newstead and Newport,
  // 'New ' just New Farm, and the whole 'New Farm' none, since a name equal to the text is left
  // out; that is how pressing a suggestion empties the list. Case counts: 'new' matches nothing.
  const matches = suburbs.filter((name) => typed && name !== typed && name.startsWith(typed));
  return (
    <AutocompleteInput
      formFieldName="city"
      title={text(keys.inputTitles.city)}
      overwriteHandleChange
      onChangeText={setTyped}
      value={typed}
      data={matches}
      keyExtractor={(name) => name}
      renderItem={(name) => <ButtonSmall text={name} onPress={() => setTyped(name)} />}
    />
  );
}

/**
 * One entry per line of the address, in the order in which it is to be read.
 */
const address = ['Ada Lovelace', '14 Jacaranda St', 'New Farm 4005'];

/** What forms are made of, and what shows their entries again. */
export const formWidgets: Exhibits = {
  FormTextInput: { 'in a form': <Account /> },
  AutocompleteInput: { 'for a suburb': <Suburb /> },
  'FormPicker and FormDatePicker': { 'in a form': <Delivery /> },
  OrderReviewItem: {
    'to be changed': (
      <OrderReviewItem title="Delivery Address" descriptions={address} isEdit onPress={noop} />
    ),
    'with an error': (
      <OrderReviewItem
        title="Payment Method"
        descriptions={['VISA card ending in 1111']}
        isEdit
        error={{ errorMessage: text(keys.orderReviewComponent.errors.paymentExpired) }}
        onPress={noop}
      />
    ),
  },
  ButtonSmall: {
    'plain and busy': (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <ButtonSmall text={text(keys.creditCard.editPayment)} onPress={noop} />
        <ButtonSmall text={text(keys.creditCard.deletePayment)} loading onPress={noop} />
      </View>
    ),
  },
};
