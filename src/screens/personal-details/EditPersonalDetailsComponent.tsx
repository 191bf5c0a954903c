import { accountPaths } from '@src/common/paths';
import type { AccountDetailsEdit } from '@src/data/shop/data-source';
import { accountSelectors } from '@src/store/account/selectors';
import { editAccount } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { FormColumn } from '@src/widgets/sign-in/FormColumn';
import { useSelector } from 'react-redux';
import { BirthdayForm } from './BirthdayForm';
import { EmailForm } from './EmailForm';
import { NameForm } from './NameForm';
import { PhoneForm } from './PhoneForm';

const forms = { fullName: NameForm, email: EmailForm, phone: PhoneForm, birthday: BirthdayForm };

/** A group of details that are changed together. */
export type DetailsField = keyof typeof forms;

export const isDetailsField = (name: unknown): name is DetailsField =>
  typeof name === 'string' && Object.hasOwn(forms, name);

/** Changes one group of what the shop knows of the customer. */
export function EditPersonalDetailsComponent({ field }: { field: DetailsField }) {
  const { closeTo } = useOwnScreen();
  const { dispatch } = useAppStore();
  const account = useSelector(accountSelectors.value) ?? {};
  const save = async (edit: AccountDetailsEdit) => {
    // The shopper goes on at once, and only hears of it when the change has failed.
    await closeTo(accountPaths.details);
    const isSaved = await editAccount(dispatch, account.customerId ?? '', edit);
    if (!isSaved) showFailure();
  };
  const Form = forms[field];
  return (
    <FormColumn>
      <Form account={account} save={save} />
    </FormColumn>
  );
}
