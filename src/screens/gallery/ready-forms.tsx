import { CMSFeedback } from '@framework/commerce-widgets/feedback/CMSFeedback';
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';
import { FormLabelPosition } from '@framework/components/forms/Form';
import type { FormRecord } from '@framework/components/forms/field-kinds';
import { AddressForm } from '@framework/components/forms/ready/AddressForm';
import { ChangePassword } from '@framework/components/forms/ready/ChangePassword';
import { EmailForm } from '@framework/components/forms/ready/EmailForm';
import { LoginForm } from '@framework/components/forms/ready/LoginForm';
import { PromoForm } from '@framework/components/forms/ready/PromoForm';
import { RegistrationForm } from '@framework/components/forms/ready/RegistrationForm';
import { SingleLineForm } from '@framework/components/forms/ready/SingleLineForm';
import { UpdateNameOrEmail } from '@framework/components/forms/ready/UpdateNameOrEmail';
import { Alert } from '@framework/components/layers/Alert';
import type { ComponentProps } from 'react';
import type { Exhibits } from './samples';

const BuilderFeedback = inEdition(builderEdition, CMSFeedback);

const tell = (record: FormRecord) => Alert.alert(JSON.stringify(record));

const postcode: ComponentProps<typeof SingleLineForm> = {
  fieldsTypes: { postcode: 'number' },
  fieldsOptions: {
    postcode: { label: 'Postcode', error: 'Please enter a postcode', keyboardType: 'number-pad' },
  },
  submitText: 'Find',
};

/** The kit's forms, each of which tells what it hands on. */
export const readyForms: Exhibits = {
  SingleLineForm: {
    'button beside the field': <SingleLineForm {...postcode} onSubmit={tell} />,
    'button below it': (
      <SingleLineForm {...postcode} labelPosition={FormLabelPosition.Above} onSubmit={tell} />
    ),
  },
  EmailForm: { empty: <EmailForm onSubmit={tell} /> },
  PromoForm: { empty: <PromoForm submitText="Apply" onSubmit={tell} /> },
  'AddressForm of the kit': {
    'partly filled in': (
      <AddressForm
        fieldsTypes={{ company: 'optionalText' }}
        fieldsOptions={{ company: { placeholder: 'Company' } }}
        value={{ firstName: 'Ada', postalCode: '0800' }}
        onSubmit={tell}
      />
    ),
  },
  LoginForm: { empty: <LoginForm onSubmit={tell} /> },
  RegistrationForm: { empty: <RegistrationForm onSubmit={tell} /> },
  ChangePassword: { empty: <ChangePassword onSubmit={tell} /> },
  UpdateNameOrEmail: {
    'filled in but for the password': (
      <UpdateNameOrEmail
        value={{ firstName: 'Ada', lastName: 'Lovelace', emailAddress: 'ada@solvane.example' }}
        onSubmit={tell}
      />
    ),
  },
  CMSFeedback: {
    "the app's": <CMSFeedback propertyId={1} />,
    "the builder's": <BuilderFeedback propertyId={1} />,
  },
};
