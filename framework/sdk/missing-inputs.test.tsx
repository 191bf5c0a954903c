/*
 * Draws components of the app's kit without some of their inputs and checks that the text they
 * show is still the expected one. A row of the table gives the component, the inputs it gets, the
 * names of those it lacks, and the text. The test goes through each row twice, with the inputs
 * absent and then with them null, and presses the buttons it finds, so a handler that is missing
 * must not throw either.
 */
import '@platform/in-tests';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { appKit } from './app';

/**
 * These two entries of the kit are no components, so a row that names one of them doesn't compile.
 */
type Component = Exclude<keyof typeof appKit, 'tr' | 'trKeys'>;

/**
 * The gap is inside the item here: the filter is there, but its values are null.
 */
const colours = { id: 'colour', title: 'Colour', values: null };
const steps = { currentStep: 1 };

// A string has to match the whole text, so an empty one says that nothing is written.
test.each<[Component, given: object, missing: string[], drawn: string]>([
  ['AddToCart', {}, ['product'], ''],
  ['Breadcrumbs', {}, ['items'], ''],
  ['FilterList', { items: [colours] }, ['selectedItems', 'onApply', 'onReset'], 'Colour+RESETAPPLY'],
  ['FilterList', {}, ['items'], 'RESETAPPLY'],
  ['FilterListDrilldown', { items: [colours] }, ['selectedItems', 'onApply'], 'RefineDoneColourAll'],
  ['Form', {}, ['fieldsTypes', 'fieldsOptions', 'fieldsStyleConfig', 'value', 'children'], ''],
  ['Grid', { data: [1] }, ['renderItem'], ''],
  ['LocationItem', { format: '5', locationName: 'Pitt St' }, ['address', 'hours'], 'Pitt St'],
  ['MoreText', { numberOfCharacters: 20 }, ['text'], ''],
  ['NestingButtons', {}, ['buttonsProps'], ''],
  ['ProductItem', { title: 'Tank' }, ['images', 'image', 'price', 'promotions', 'promos', 'review'], 'Tank'],
  ['ReviewIndicator', {}, ['value'], ''],
  ['ReviewItem', { title: 'Soft' }, ['text', 'rating', 'user', 'feedback'], 'Soft'],
  ['ReviewsList', {}, ['reviews'], ''],
  ['ReviewsList', { reviews: [{ title: 'Soft', text: null }] }, ['reviewItemProps'], 'Soft'],
  ['ReviewsSummary', {}, ['value', 'count', 'recommend'], '★★★★★0 / 5based on 0 reviews'],
  ['SelectableList', { items: [{ id: 'new', title: 'New in' }] }, ['onChange', 'selectedId'], 'New in'],
  ['SelectableList', { items: [null, { id: 'new', title: 'New in' }] }, ['onChange', 'selectedId'], 'New in'],
  ['SelectableList', { applyButton: true }, ['items'], 'Apply'],
  ['Selector', { title: 'Size' }, ['items'], 'Size'],
  ['SelectorList', { items: [{ label: 'Small', value: 's' }] }, ['onSelectChange'], 'Small'],
  ['StepIndicator', steps, ['stepTitles'], ''],
  ['StepIndicator', { ...steps, line: true }, ['stepTitles'], ''],
  ['Swatches', { label: true }, ['items', 'defaultValue'], 'Selected: '],
  ['TabbedContainer', {}, ['tabs'], ''],
  ['ToggleButton', {}, ['state', 'containerActiveColor', 'onPress'], ''],
  ['Totals', {}, ['totals'], ''],
  [
    'VariantCartItem',
    { title: 'Tank', productId: 't', available: true },
    ['variants', 'options', 'images'],
    'TankSKU#: t0',
  ],
  ['ZoomCarousel', { showThumbnails: true }, ['images'], ''],
])('%s with %j stands without %j', async (name, given, missing, drawn) => {
  // Keeps warnings out of the test's output; a component may warn and still pass.
  jest.spyOn(console, 'warn').mockReturnValue();
  const Kit = appKit[name] as ComponentType<object>;
  // Default values in a destructuring stand in for undefined but not for null, so both are tried.
  // MoreText gets { numberOfCharacters: 20 } first, then the same with text: null.
  for (const inputs of [given, { ...given, ...Object.fromEntries(missing.map((input) => [input, null])) }]) {
    await render(
      <View testID="owner">
        <Kit {...inputs} />
      </View>,
    );
    expect(screen.getByTestId('owner')).toHaveTextContent(drawn);
    for (const button of screen.queryAllByRole('button')) await fireEvent.press(button);
  }
});
