import type Decimal from 'decimal.js';

/** An amount of money. A price that a shop doesn't tell is left out of its record, never zero. */
export interface CommerceCurrency {
  value: Decimal;
  /** ISO 4217 code; empty where the shop names none. */
  currencyCode: string;
}
