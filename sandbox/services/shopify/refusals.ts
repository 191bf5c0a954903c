import { Refusal } from '../../buying/refusal.ts';

/** How this platform calls what the shop refuses. */
const codes: Record<string, string> = {
  DuplicateCouponCode: 'DISCOUNT_ALREADY_APPLIED',
  InvalidCouponCode: 'DISCOUNT_NOT_FOUND',
  ProductItemNotAvailable: 'NOT_ENOUGH_IN_STOCK',
  ProductItemNotFound: 'LINE_ITEM_NOT_FOUND',
};

/** Says no in the platform's own words, about a field of what was sent. */
export class UserError extends Refusal {
  readonly field: readonly string[];

  constructor(code: string, message: string, field: readonly string[] = []) {
    super(code, message);
    this.field = field;
  }
}

/**
 * The payload of a change. What is refused comes as errors in the data: under one name for changes of a checkout, under
 * another for those of a customer, and the oldest changes have a third.
 */
export function payloadOf<Payload extends object>(change: () => Payload) {
  const answer = (errors: object[]) => ({
    // Of their codes only this one is known for every kind of change.
    userErrors: errors.map((error) => ({ ...error, code: 'INVALID' })),
    checkoutUserErrors: errors,
    customerUserErrors: errors,
  });
  try {
    return { ...answer([]), ...change() };
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { reason, message } = error;
    const field = error instanceof UserError ? error.field : [];
    const code = error instanceof UserError ? reason : (codes[reason] ?? 'INVALID');
    return answer([{ code, message, field }]);
  }
}
