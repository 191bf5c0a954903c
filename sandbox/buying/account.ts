/*
 * Gives the shapes in which a customer's account is kept: the profile, the saved addresses and
 * payments, and the product lists with their items. The saved forms build on those of the basket,
 * so a field added there turns up here too.
 */
import type { Address, Payment } from './basket-records.ts';
import { newId } from './ids.ts';

/**
 * The id is optional in a basket's address but required here, since a saved address has to be
 * found again.
 */
export interface SavedAddress extends Address {
  address_id: string;
  preferred?: boolean;
}

export interface SavedPayment extends Payment {
  creation_date: string;
  last_modified: string;
}

export interface ProductList {
  id: string;
  type: string;
  name?: string;
  public: boolean;
  creation_date: string;
  last_modified: string;
  customer_product_list_items: ProductListItem[];
}

export interface ProductListItem {
  id: string;
  product_id: string;
  type: string;
  priority: number;
  public: boolean;
  quantity: number;
  purchased_quantity: number;
}

/**
 * Starts as one piece wanted, none bought and not public. The id is the item's own, apart from
 * that of the product.
 */
export const newListItem = (product_id: string): ProductListItem => ({
  id: newId(),
  product_id,
  type: 'product',
  priority: 0,
  public: false,
  quantity: 1,
  purchased_quantity: 0,
});

export interface Profile {
  customer_id: string;
  customer_no: string;
  login: string;
  email: string;
  first_name: string;
  last_name: string;
  enabled: boolean;
  creation_date: string;
  last_modified: string;
  phone_mobile?: string;
  birthday?: string;
  c_signupToEmailList?: boolean;
  c_customer_groups: string[];
}

/** A customer who can sign in. All but the password is kept as it travels. */
export interface Account {
  password: string;
  profile: Profile;
  addresses: SavedAddress[];
  payments: SavedPayment[];
  lists: ProductList[];
}
