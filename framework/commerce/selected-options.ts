import type { CommerceOption, CommerceVariant } from './records';

type OptionValues = CommerceVariant['optionValues'];

/** The names by which the shop calls what a variant is of each option. An option that isn't known has none. */
export const nameSelectedOptions = (
  optionValues: OptionValues = [],
  options: readonly CommerceOption[] = [],
) =>
  optionValues.map(({ name: id, value }) => {
    const option = options.find((one) => one.id === id);
    return { id, value, option: option?.name, name: option?.values.find((one) => one.value === value)?.name };
  });

/** Option and value of a variant in pairs, such as "Size" and "XL", as far as both have names. */
export const selectedOptionPairs = (
  variants: readonly CommerceVariant[] = [],
  options: readonly CommerceOption[] = [],
  variantId?: string,
): [option: string, value: string][] =>
  nameSelectedOptions(variants.find(({ id }) => id === variantId)?.optionValues, options).flatMap(
    ({ option, name }): [string, string][] => (option && name ? [[option, name]] : []),
  );

/** The first variant that has all the chosen values; it may have others, too. */
export const variantWith = (variants: readonly CommerceVariant[] = [], chosen: OptionValues) =>
  variants.find(({ optionValues }) =>
    chosen.every(({ name, value }) => optionValues.some((one) => one.name === name && one.value === value)),
  );
