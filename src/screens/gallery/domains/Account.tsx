/*
 * Shows a sign-in form or, once there is a customer, the name, the saved lists and a button to
 * sign out. Account first checks for the domain instance and draws Customer only when there is
 * one; without it RecordState gets no record and says that no shop is connected. From there the
 * customer data alone decides between the two views.
 */
import { Button } from '@framework/components/buttons/Button';
import { Form } from '@framework/components/forms/Form';
import { useAccountDomainInstance, useAccountInstance } from '@framework/domains/account';
import { textStyles } from '@src/theme/styles';
import { Text } from 'react-native';
import { RecordState } from './RecordState';
import { SavedLists } from './SavedLists';

/**
 * The keys must match those of fieldsOptions and the values that onSubmit takes apart.
 */
const fieldsTypes = { email: 'email', password: { isMasked: true } } as const;

const fieldsOptions = {
  email: { label: 'Email', error: 'Please enter an email address', autoCapitalize: 'none' },
  password: { label: 'Password' },
} as const;

/** The hooks load what they show when they are first drawn: too early for them before there is an account service. */
export const Account = () => (useAccountDomainInstance({}) ? <Customer /> : <RecordState />);

function Customer() {
  const account = useAccountInstance();
  const { data: customer, actions } = account;
  return (
    <>
      <RecordState record={account} loadAgain={actions?.fetch} />
      {customer ? (
        <>
          <Text style={textStyles.common}>{`${customer.firstName} ${customer.lastName}`}</Text>
          <SavedLists />
          <Button title="Sign out" onPress={() => actions?.logout()} />
        </>
      ) : (
        <Form
          fieldsTypes={fieldsTypes}
          fieldsOptions={fieldsOptions}
          onSubmit={({ email, password }) =>
            actions?.login({ email: String(email), password: String(password) })
          }
        >
          {(signIn) => <Button title="Sign in" onPress={signIn} />}
        </Form>
      )}
    </>
  );
}
