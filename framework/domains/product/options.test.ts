/*
 * Checks the choice of options as pure functions, without a store. A small product in two colours
 * and two sizes is run through lists of choices, and each result is written as one line of text,
 * so that a whole state of the options can be compared at once.
 */
import { chooseOption, type ProductChoice, presentProduct } from './options';
import type { DomainProduct, DomainVariant } from './records';

const toOption = (id: string, values: string[]) => ({
  id,
  name: id,
  values: values.map((value) => ({ name: value, value })),
});

/**
 * The name holds the values in the order colour, size: "red M" becomes color red and size M. The
 * parts come last and can override what was derived.
 */
const toVariant = (name: string, parts?: Partial<DomainVariant>): DomainVariant => {
  const [color = '', size = ''] = name.split(' ');
  return { id: name, optionValues: { color: { value: color }, size: { value: size } }, ...parts };
};

const top: DomainProduct = {
  id: 'top',
  title: 'Top',
  images: [{ uri: 'top.png' }],
  options: [toOption('color', ['red', 'blue']), toOption('size', ['S', 'M'])],
};
/**
 * There is no blue M, and red M exists but can't be ordered, so M is closed for two different
 * reasons.
 */
const variants = [
  toVariant('red S'),
  toVariant('red M', { available: false, title: 'Red top in M' }),
  toVariant('blue S'),
];

/** Values with "*" are chosen, those in brackets lead to nothing that can be ordered. */
const describeChoice = ({ options, selectedVariant }: ProductChoice) => {
  const values = options
    .flatMap((option) => option.values)
    .map(({ value, isSelected, isSelectable }) => {
      const shown = isSelected ? `${value}*` : value;
      return isSelectable ? shown : `(${shown})`;
    });
  // An undefined id is joined as an empty string, and trim removes the blank that it leaves after
  // "=".
  return [...values, '=', selectedVariant?.id].join(' ').trim();
};

// In the row for what is sold out, red and M are chosen. Red would need red M, which is
// unavailable, and blue would need blue M, which doesn't exist, so both are in brackets. S stays
// open through red S. The variant is found all the same, because the search for it doesn't look at
// availability.
test.each<[string, Partial<DomainProduct>, choices: string[], string]>([
  ['nothing', { variants }, [], 'red blue S (M) ='],
  ['a colour', { variants }, ['color red'], 'red* blue S (M) ='],
  ['what is sold out', { variants }, ['color red', 'size M'], '(red*) (blue) S (M*) = red M'],
  ['another colour', { variants }, ['color red', 'size S', 'color blue'], 'red blue* S* (M) = blue S'],
  ['a colour twice', { variants }, ['color red', 'color red'], 'red* blue S (M) ='],
  ['a colour that there isn’t', { variants }, ['color red', 'color green'], 'red blue S (M) ='],
  ['of an option that there isn’t', { variants }, ['color red', 'length long'], 'red* blue S (M) ='],
  ['nothing of a single variant', { variants: variants.slice(0, 1) }, [], 'red* (blue) S* (M) = red S'],
  ['a colour of no variant', { variants: [] }, ['color red'], '(red*) (blue) (S) (M) ='],
  ['a colour where no variants are told', {}, ['color red'], '(red) (blue) (S) (M) ='],
])('choosing %s', (_, parts, choices, expected) => {
  const product = { ...top, ...parts };
  // Each choice starts from the options of the one before. Where chooseOption returns undefined,
  // as without variants, the former choice stands.
  const choice = choices.reduce((choice, chosen) => {
    const [option = '', value = ''] = chosen.split(' ');
    return chooseOption(product, choice.options, option, value) ?? choice;
  }, presentProduct(product));
  expect(describeChoice(choice)).toBe(expected);
});

// Red M has a title but no images, so the images come from the product. As the single variant it
// is selected too, but presentProduct takes the title from the product.
test('a chosen variant is shown as far as it has something of its own, a single one as its product', () => {
  const product = { ...top, variants };
  const inRed = chooseOption(product, presentProduct(product).options, 'color', 'red');
  const redInM = chooseOption(product, inRed?.options ?? [], 'size', 'M');
  expect(redInM).toMatchObject({ title: 'Red top in M', images: top.images });
  expect(presentProduct({ ...top, variants: variants.slice(1, 2) })).toMatchObject({ title: 'Top' });
});
