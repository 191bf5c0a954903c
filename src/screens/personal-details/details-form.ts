import type { CommerceCustomerAccount } from '@framework/commerce/records';
import type { AccountDetailsEdit } from '@src/data/shop/data-source';

/** What every form for a group of the customer's details takes. */
export interface DetailsFormProps {
  /** The form starts from it. */
  account: Partial<CommerceCustomerAccount>;
  /** Gets the details of the form alone: all others are to stay as the shop has them. */
  save: (edit: AccountDetailsEdit) => unknown;
}
