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

const hasAll =
  (chosen: OptionValues) =>
  ({ optionValues }: CommerceVariant): boolean =>
    chosen.every(({ name, value }) => optionValues.some((one) => one.name === name && one.value === value));

/** The first variant that has all the chosen values; it may have others, too. */
export const variantWith = (variants: readonly CommerceVariant[] = [], chosen: OptionValues) =>
  variants.find(hasAll(chosen));

/** The chosen values by the ids of their options. */
export type SelectedOptions = Readonly<Record<string, string | undefined>>;

/** What is chosen after one more choice, and the variants that are left then. */
export const processSelectedOptions =
  (selectedOptions: SelectedOptions, variants: readonly CommerceVariant[]) =>
  (optionName: string, optionValue?: string) => {
    const selected = { ...selectedOptions, [optionName]: optionValue };
    const chosen = Object.entries(selected).flatMap(([name, value]) => (value ? { name, value } : []));
    return { selectedOptions: selected, selectedVariants: variants.filter(hasAll(chosen)) };
  };
