import type { CommerceCurrency } from '@framework/commerce/records';
import type { I18nHelper } from '@framework/i18n';

/** Nothing for an amount that can't be written, which is reported. */
export function moneyText(money: CommerceCurrency, i18n: I18nHelper): string {
  try {
    return i18n.currency(money);
  } catch (error) {
    console.error(error);
    return '';
  }
}
