/*
 * Draws one component that uses all four product hooks, first with an empty store and then with
 * one that has the domains, and counts the drawings. It pins down that missing state reads as
 * undefined and that one dispatch leads to one more drawing.
 */
import { Store, StoreProvider } from '@framework/cellary';
import { startDomains } from '@framework/domains/in-tests';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useCategoryData, useProduct, useProductData, useProductInstance } from '.';

const domains = startDomains();

/** What each of the hooks knows. */
function Known({ onDrawn }: { onDrawn: () => void }) {
  const facade = useProduct();
  const instance = useProductInstance({});
  const data = useProductData({ productId: 'SB102' });
  // No instance has this id, and the default one must not step in for it, so the last entry stays
  // "none" throughout.
  const category = useCategoryData({ instanceId: 'gone' });
  onDrawn();
  const known = [
    facade.getProductInstance()?.getProductData()?.productId,
    instance?.instanceId,
    data?.productId,
    category?.categoryId,
  ];
  return <Text>{known.map((id) => id ?? 'none').join(', ')}</Text>;
}

test('the hooks follow the store, without a drawing too many, and bear one without domains', async () => {
  const onDrawn = jest.fn();
  const draw = (store: Store<unknown>) => (
    <StoreProvider store={store}>
      <Known onDrawn={onDrawn} />
    </StoreProvider>
  );
  // The state is a bare object without the path to the domains, which the hooks have to bear
  // without throwing.
  const { unmount } = await render(draw(new Store({})));
  expect(screen.getByText('none, none, none, none')).toBeOnTheScreen();
  await unmount();

  const { store } = await domains.openStore();
  // Forgets the drawings with the empty store, so that the counts below start with this one.
  onDrawn.mockClear();
  await render(draw(store));
  expect(screen.getByText('none, 1, none, none')).toBeOnTheScreen();
  expect(onDrawn).toHaveBeenCalledTimes(1);

  const [product] = Object.values(store.state.integrations.domains.product.instances.entities);
  await act(() => product && store.dispatch(product.actionCreators.addProductData.create('SB102')));
  expect(screen.getByText('SB102, 1, SB102, none')).toBeOnTheScreen();
  // The added product changes what three of the hooks return, yet they share a single further
  // drawing.
  expect(onDrawn).toHaveBeenCalledTimes(2);
});
