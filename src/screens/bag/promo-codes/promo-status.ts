import type { CommercePromo } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';

const { applied, currency, ineligible } = keys.promoForm;
const text = TLi18n.string;

/** Whether a coupon of the bag counts, and how the shopper reads that. */
export function getPromoStatus({ code, valid, status, value }: CommercePromo) {
  const isApplied = valid && status === 'applied';
  if (!isApplied) return { isApplied, text: `${code} ${text(ineligible)}` };
  const saving = value?.value.abs().toNumber();
  const amount = saving ? ` (-${text(currency)}${saving})` : '';
  return { isApplied, text: `${code} - ${text(applied)}${amount}` };
}
