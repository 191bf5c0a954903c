/*
 * Checks which children belong to a slot, whether it is set on the child itself or on the `object`
 * it is drawn from.
 */
import type { ReactElement } from 'react';
import { getChildrenWithLoadingState, getChildrenWithSlot } from './slots';

interface PlacedProps {
  name: string;
  slot?: string;
  object?: { props?: { slot?: string } };
}
const Placed = (_: PlacedProps) => null;

/**
 * The text and the null are no elements and drop out, and the nested array is flattened.
 */
const children = [
  'a text',
  [<Placed key="1" name="own" slot="success" />, null],
  <Placed key="2" name="drawn" object={{ props: { slot: 'success' } }} />,
  <Placed key="3" name="footer" object={{ props: { slot: 'footer' } }} />,
  <Placed key="4" name="free" object={{}} />,
];
const names = (elements: ReactElement[]) =>
  elements.map(({ props }) => (props as PlacedProps).name).join(' ');

// `allowUndefined` looks at a child's own slot alone, so "footer", placed through its object, is
// taken too. Asking for no slot requires both to be unset, which leaves "free".
test.each([
  ['success', {}, 'own drawn'],
  ['header', {}, ''],
  ['success', { allowUndefined: true }, 'own drawn footer free'],
  [undefined, { allowUndefined: true }, 'free'],
])('the slot %s with %j holds "%s"', (slot, options, expected) => {
  expect(names(getChildrenWithSlot(children, slot, options))).toBe(expected);
});

test('while more is loading, what is there stays', () => {
  expect(names(getChildrenWithLoadingState(children, 'loading-more'))).toBe('own drawn');
});
