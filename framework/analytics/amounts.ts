import { Decimal } from 'decimal.js';
import type { AnalyticsAmount } from './events';

/** Services take numbers and texts, while the prices of a shop are exact decimals. */
export const plainAmount = (amount?: AnalyticsAmount): number | string | undefined =>
  Decimal.isDecimal(amount) ? amount.toNumber() : amount;
