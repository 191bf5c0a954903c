import type { CommerceCategory } from '@framework/commerce/records';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Category } from './Category';

const image = { uri: 'picture.jpg' };
const categories: CommerceCategory[] = [
  { id: 'women', title: 'Women', categories: [{ id: 'dresses', title: 'Dresses', image }] },
  { id: 'men', title: 'Men', categories: [{ id: 'shirts', title: 'Shirts' }] },
];
const shop = {
  fetchCategory: jest.fn(async (wanted?: string) => {
    const found = categories.find(({ id }) => id === wanted);
    if (!found) throw new Error(`No category ${wanted}`);
    return found;
  }),
};

test('shows tiles where there are pictures, else rows, and loads each category once', async () => {
  const onNavigate = jest.fn();
  const category = (categoryId: string, format?: string) => (
    <Category categoryId={categoryId} format={format} commerceDataSource={shop} onNavigate={onNavigate} />
  );
  await render(category('women'));
  await fireEvent.press(await screen.findByRole('button', { name: 'Dresses' }));
  expect(onNavigate).toHaveBeenLastCalledWith(expect.objectContaining({ id: 'dresses', title: 'Dresses' }));
  await screen.rerender(category('women', 'list'));
  expect(screen.getByRole('link', { name: 'Dresses' })).toBeOnTheScreen();

  await screen.rerender(category('men'));
  await fireEvent.press(await screen.findByRole('link', { name: 'Shirts' }));
  expect(onNavigate).toHaveBeenLastCalledWith(expect.objectContaining({ id: 'shirts' }));
  expect(shop.fetchCategory.mock.calls).toEqual([['women'], ['men']]);
});
