/*
 * Checks when a pressed row reaches `onChange` and which row bears the mark, in the app's edition
 * and in the builder's. The owner is played by a mock that never changes `selectedId` by itself,
 * so a mark that moves without a rerender is the list's own. The last test turns to the refine bar
 * and its texts in both editions.
 */
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';
import { TLi18n } from '@framework/i18n';
import { press } from '@platform/in-tests';
import { render, screen } from '@testing-library/react-native';
import { RefineActionBar } from './RefineActionBar';
import { SelectableList, type SelectableListItem, type SelectableListProps } from './SelectableList';

const sorting = (title: string): SelectableListItem => ({ id: title, title });
const newest = sorting('Newest');
const best = sorting('Best');
const items = [newest, sorting('Cheapest'), best];
/**
 * Throws unless exactly one row is selected, so each use also proves that no second row is marked.
 */
const chosen = () => screen.getByRole('button', { selected: true });

type Props = Partial<SelectableListProps<SelectableListItem>>;
const BuilderList = inEdition(builderEdition, SelectableList<SelectableListItem>);

test('a choice counts at once, and the owner moves the mark', async () => {
  const onChange = jest.fn();
  await render(<SelectableList items={items} selectedId="Newest" onChange={onChange} />);
  await press('Best');
  expect(onChange).toHaveBeenCalledWith(best);
  // The owner was told of 'Best' but handed in no new `selectedId`, so the mark stays.
  expect(chosen()).toHaveTextContent('Newest');
});

test("with an apply button, the app's list only marks what is pressed", async () => {
  const onChange = jest.fn();
  const list = (props?: Props) => <SelectableList items={items} onChange={onChange} applyButton {...props} />;
  await render(list());
  // Nothing is marked yet, so this press must stay without effect; the check after the next two
  // presses covers it too.
  await press('Apply');
  await press('Cheapest');
  await press('Best');
  expect(onChange).not.toHaveBeenCalled();
  expect(chosen()).toHaveTextContent('Best');
  await press('Apply');
  expect(onChange.mock.calls).toEqual([[best]]);
  await screen.rerender(list({ selectedId: 'Newest' }));
  expect(chosen()).toHaveTextContent('Newest');
});

test("with an apply button, the builder's list reports a press, and then what its owner made of it", async () => {
  const onChange = jest.fn();
  await render(<BuilderList items={items} selectedId="Newest" onChange={onChange} applyButton />);
  await press('Best');
  await press('Apply');
  // The press on 'Best' is reported at once. The owner still says 'Newest', and that is what the
  // apply button then reports.
  expect(onChange.mock.calls).toEqual([[best], [newest]]);
});

test("the refine bar speaks the app's texts, or the builder's", async () => {
  TLi18n.addTranslations({ 'en-AU': { tessel: { sort: { actions: { sort: { actionBtn: 'Sort By' } } } } } });
  TLi18n.setLocale('en-AU');
  const BuilderBar = inEdition(builderEdition, RefineActionBar);
  await render(<RefineActionBar />);
  expect(screen.getByRole('button', { name: 'Sort By' })).toBeOnTheScreen();
  await render(<BuilderBar />);
  expect(screen.getByRole('button', { name: 'Sort' })).toBeOnTheScreen();
});
