import type { ActivatedRoute } from '@framework/app-shell/router';
import { NEW_PAYMENT_ID } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { helpPageTitle } from '@src/widgets/web-view/help-pages';

/** Titles that depend on what the opener of a screen hands over. */
type Title = (route: Pick<ActivatedRoute, 'data' | 'query' | 'params'>) => string;

const textOf = (title: unknown) => (typeof title === 'string' ? title : '');

export const dataTitle: Title = ({ data }) => textOf(data.title);

export const helpTitle: Title = (route) =>
  (dataTitle(route) || helpPageTitle(route.params.helpId ?? '')).toUpperCase();

export const listingTitle: Title = (route) => {
  const { fromSearch, total } = route.data;
  return fromSearch && total ? `${dataTitle(route)} (${total})` : dataTitle(route);
};

export const personalDetailsTitle: Title = ({ data }) =>
  typeof data.title === 'string' ? data.title : TLi18n.string(keys.screenTitles.personalDetails);

export const orderTitle: Title = ({ data }) => {
  const orders = TLi18n.string(keys.account.orders);
  return typeof data.title === 'string' ? `${orders} - ${data.orderId}` : orders;
};

export function paymentTitle({ params }: Pick<ActivatedRoute, 'params'>) {
  const titles = keys.screenTitles.accountPayment;
  return TLi18n.string(params.paymentId === NEW_PAYMENT_ID ? titles.new : titles.edit).toUpperCase();
}

export const externalTitle: Title = ({ data, query }) => data.title ?? data.query?.title ?? query.title ?? '';
