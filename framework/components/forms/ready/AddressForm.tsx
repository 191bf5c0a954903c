/*
 * Draws a form for a postal address from fields of its own and what the owner adds, drops or words
 * differently. At each drawing the owner's kinds are laid over `addressTypes` and the owner's
 * options over `addressOptions`, and the results go to Form with a SubmitCaption to submit them.
 * Nothing is kept here between two drawings, so changed props are handed on at the next one.
 */
import { type KitEdition, useEdition } from '@framework/components/edition';
import { Form, FormLabelPosition } from '@framework/components/forms/Form';
import type { FieldType } from '@framework/components/forms/field-kinds';
import {
  type FieldOptions,
  type FieldsOptions,
  literal,
  mergeOptions,
} from '@framework/components/forms/field-options';
import type { FieldTypes } from '@framework/components/forms/form-record';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { StyleSheet } from 'react-native';
import type { SingleLineFormProps } from './SingleLineForm';
import { SubmitCaption } from './SubmitCaption';

interface AddressFormProps extends Omit<SingleLineFormProps, 'fieldsTypes'> {
  /** Further fields, and `false` for those that aren't wanted. */
  fieldsTypes?: Readonly<Record<string, FieldType | false | null>>;
  /** Takes the place of the look of the switch. */
  checkboxStyleConfig?: Pick<FieldOptions, 'containerStyle' | 'labelStyle'>;
}

/**
 * The order here is the order of the fields and of the submitted record. Postal code and phone are
 * checked as numbers but stay texts, so '0800' keeps its zero.
 */
const addressTypes: FieldTypes = {
  firstName: 'text',
  lastName: 'text',
  address1: 'text',
  address2: 'optionalText',
  isPoBox: 'yesNo',
  city: 'text',
  postalCode: 'number',
  stateCode: 'text',
  phone: 'number',
  email: 'email',
};

function addressOptions({ i18n, keys }: KitEdition): FieldsOptions {
  const texts = keys.tessel.addressForm;
  // The error may be left out, as for `address2`, which may stay empty. Further options are spread
  // after this one's result, which is how `stateCode` replaces the 'next' of the return key.
  const field = (placeholder: string, error?: string): FieldOptions => ({
    placeholder: i18n.string(placeholder),
    error: error && i18n.string(error),
    returnKeyType: 'next',
  });
  return {
    firstName: { ...field(texts.firstName, texts.firstNameError), autoCorrect: false },
    lastName: { ...field(texts.lastName, texts.lastNameError), autoCorrect: false },
    address1: field(texts.address1, texts.address1Error),
    address2: field(texts.address2),
    isPoBox: { label: i18n.string(texts.poBox) },
    city: field(texts.city, texts.cityError),
    postalCode: {
      ...field(texts.postal, texts.postalError),
      keyboardType: 'number-pad',
      autoCorrect: false,
    },
    stateCode: { ...field(texts.state, texts.stateError), returnKeyType: 'default' },
    phone: { ...field(texts.phone, texts.phoneError), ...literal, keyboardType: 'number-pad' },
    email: { ...field(texts.email, texts.emailError), ...literal, keyboardType: 'email-address' },
  };
}

/** Unlike the other forms, it follows its props for as long as it is shown. */
export function AddressForm({
  fieldsTypes,
  fieldsOptions,
  fieldsStyleConfig,
  labelPosition = FormLabelPosition.Inline,
  checkboxStyleConfig = switchBeforeLabel,
  submitText,
  submitButtonStyle,
  submitTextStyle,
  ...form
}: AddressFormProps) {
  useDeprecationNotice('AddressForm');
  const edition = useEdition();
  // A name that is already there keeps its place when the owner gives it another kind, and new
  // names go to the end. A `false` or `null` has to get in here first, to cover the form's own
  // kind; the field is then dropped below, where only names with a kind are let through.
  const types = Object.entries({ ...addressTypes, ...fieldsTypes });
  // The look of the switch goes in before the owner's options, which are merged last and so win
  // over both.
  const options = mergeOptions(addressOptions(edition), { isPoBox: checkboxStyleConfig });
  return (
    <Form
      {...form}
      fieldsTypes={Object.fromEntries(types.flatMap(([name, type]) => (type ? [[name, type]] : [])))}
      fieldsOptions={mergeOptions(options, fieldsOptions)}
      fieldsStyleConfig={{ textbox: { normal: styles.box, error: styles.box }, ...fieldsStyleConfig }}
      labelPosition={labelPosition}
    >
      {(submit) => (
        <SubmitCaption
          title={submitText || edition.i18n.string(edition.keys.tessel.addressForm.submit)}
          style={[styles.submit, submitButtonStyle]}
          textStyle={submitTextStyle}
          onPress={submit}
        />
      )}
    </Form>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 0, fontSize: 14 },
  submit: { flexGrow: 1 },
});

/**
 * The reversed row changes the sides on which label and switch are drawn. As the default of a prop
 * it is read only when the form is drawn, so it may stand below the function.
 */
const switchBeforeLabel = StyleSheet.create({
  containerStyle: { flexDirection: 'row-reverse', alignItems: 'center' },
  labelStyle: { flex: 1, marginLeft: 10, fontSize: 14 },
});
