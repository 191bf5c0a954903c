import type { DisplayFields, DomainProduct, DomainVariant, SelectableOption } from './records';

/** What a product shows with the values that are chosen of its options. */
export interface ProductChoice extends DisplayFields {
  options: SelectableOption[];
  selectedVariant?: DomainVariant;
}

const canBeOrdered = ({ available }: DomainVariant) => available !== false;

/**
 * As the product comes, where `null` counts as absent. Of a single variant all values are chosen, of several those that
 * the shop has marked.
 */
export function presentProduct({
  title,
  images,
  price,
  originalPrice,
  options,
  variants,
}: DomainProduct): ProductChoice {
  const single = variants?.length === 1 ? variants[0] : undefined;
  return {
    title,
    images,
    price,
    originalPrice,
    selectedVariant: single,
    options: (options ?? []).map((option) => ({
      ...option,
      values: (option.values ?? []).map((value) => {
        const isOf = ({ optionValues }: DomainVariant) => optionValues[option.id]?.value === value.value;
        return {
          ...value,
          optionId: option.id,
          isSelected: single ? isOf(single) : value.isSelected,
          isSelectable: variants?.some((variant) => isOf(variant) && canBeOrdered(variant)),
        };
      }),
    })),
  };
}

/**
 * After a value was chosen; nothing, where there are no variants to choose from. What else is chosen stays, even if the
 * two don't go together: the shopper sees which values would.
 */
export function chooseOption(
  product: DomainProduct,
  options: readonly SelectableOption[],
  optionId: string,
  optionValue: string | undefined,
): ProductChoice | undefined {
  const { variants } = product;
  if (!variants) return undefined;
  const isChosen = (id: string, value: SelectableOption['values'][number]) =>
    id === optionId ? value.value === optionValue : value.isSelected;
  const chosen = Object.fromEntries(
    options.map(({ id, values }) => [
      id,
      values.filter((value) => isChosen(id, value)).map(({ value }) => value),
    ]),
  );

  /** With the value in the place of what is chosen of its option. */
  const leadsTo = ({ optionValues }: DomainVariant, id: string, value: string) =>
    Object.entries(optionValues).every(([entryId, entry]) => {
      const fitting = entryId === id ? [value] : chosen[entryId];
      return !fitting?.length || fitting.includes(entry.value);
    });

  const selectedVariant = variants.find(({ optionValues }) =>
    Object.entries(optionValues).every(([id, { value }]) => value === chosen[id]?.[0]),
  );
  return {
    title: selectedVariant?.title ?? product.title,
    images: selectedVariant?.images ?? product.images,
    price: selectedVariant?.price ?? product.price,
    originalPrice: selectedVariant?.originalPrice ?? product.originalPrice,
    selectedVariant,
    options: options.map((option) => ({
      ...option,
      values: option.values.map((value) => ({
        ...value,
        optionId: option.id,
        isSelected: isChosen(option.id, value),
        isSelectable: variants.some(
          (variant) => canBeOrdered(variant) && leadsTo(variant, option.id, value.value),
        ),
      })),
    })),
  };
}
