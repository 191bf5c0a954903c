import type { CommerceSelectedRefinements } from '@framework/commerce/records';

/** The filter that says what kind of clothes a listing holds. */
export const PRODUCT_TYPE = 'c_productSubTypeName';

/**
 * Products of another type have other filters: once the shopper has picked a type, be it the same again, the type alone
 * is applied. Without any selection the type on show stays.
 */
export function selectionToApply(
  selection: CommerceSelectedRefinements,
  inForce: CommerceSelectedRefinements = {},
): CommerceSelectedRefinements {
  const type = selection[PRODUCT_TYPE];
  const typeInForce = inForce[PRODUCT_TYPE];
  return type === typeInForce ? selection : { [PRODUCT_TYPE]: type ?? typeInForce ?? [] };
}
