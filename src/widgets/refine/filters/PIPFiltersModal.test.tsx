/*
 * Plays through the filter modal in its two modes. Without applyChanges, ticks are collected and
 * the modal resolves once the button is pressed. With it, leaving a filter already filters the
 * listing behind the modal, which stays open and is busy meanwhile.
 */
import type { CommerceProductIndex, CommerceSelectedRefinements } from '@framework/commerce/records';
import { press } from '@platform/in-tests';
import { act, render, screen } from '@testing-library/react-native';
import { PIPFiltersModal } from './PIPFiltersModal';

/**
 * Each value counts 12 products, which is the number expected on the button.
 */
const facet = (id: string, ...values: string[]) => ({
  id,
  title: id,
  values: values.map((value) => ({ value, title: value, count: 12 })),
});
const listing: CommerceProductIndex = {
  products: [],
  refinements: [facet('Colour', 'Black', 'Rose'), facet('Size', 'S', 'M')],
  selectedRefinements: { Colour: ['Black'] },
};

// The two pages of the modal take turns in their own time.
const find = (name: string) => screen.findByRole('button', { name });

const answers = { resolve: jest.fn(), reject: jest.fn() };

test('what is ticked counts once it is applied', async () => {
  await render(<PIPFiltersModal productIndex={listing} {...answers} />);
  await press('Colour Black');
  // Black is the only colour ticked and no other filter has changed, so its own count holds.
  await find('Apply: 12 results');
  await press('Rose');
  // Black and Rose together have no known count, so the number goes.
  await find('Apply');
  await press('Go Back');
  await find('Colour Black, Rose');
  expect(answers.resolve).not.toHaveBeenCalled();
  await press('APPLY');
  expect(answers.resolve).toHaveBeenCalledWith({ Colour: ['Black', 'Rose'] });
});

const isWaiting = () => screen.container.queryAll(({ props }) => props['aria-busy']).length > 0;

test('a listing behind the modal is filtered on the way back, and one that fails keeps its choice', async () => {
  // Settled by hand, so that the busy state can be observed before the answer arrives.
  const change = Promise.withResolvers<undefined>();
  const applyChanges = jest.fn((_: CommerceSelectedRefinements) => change.promise);
  await render(<PIPFiltersModal productIndex={listing} applyChanges={applyChanges} {...answers} />);
  await press('Colour Black');
  await press('Go Back');
  // Nothing was changed in Colour, so going back doesn't ask for a listing.
  expect(applyChanges).not.toHaveBeenCalled();

  await press('Size');
  await press('M');
  await press('Go Back');
  expect(applyChanges).toHaveBeenCalledWith({ Colour: ['Black'], Size: ['M'] });
  expect(isWaiting()).toBe(true);
  // Undefined stands for a failure: the old listing is kept, and the ticked size with it.
  await act(async () => change.resolve(undefined));
  expect(isWaiting()).toBe(false);
  await find('Size M');
});
