import { toPlural } from '@framework/commerce/plural';
import type { CommerceOption } from '@framework/commerce/records';

/** What a shopper can choose of a product, such as "3 Colours 5 Sizes". */
export const variantText = (options?: readonly CommerceOption[] | null): string =>
  (options ?? [])
    .filter(({ values }) => values.length > 1)
    .map(({ name, values }) => `${values.length} ${toPlural(name)}`)
    .join(' ');
