import { SelectiveContextProvider } from '@framework/data-binding';
import { ProductProvider } from '@framework/zones/product/ProductProvider';
import type { ReactElement, ReactNode } from 'react';
import { readMark } from './marked-items';
import { ProductGroupProvider } from './ProductGroupProvider';

const plainTags = ['Container'];

/** Tells an item from the one that takes its place. Numbers don't, as a product's id is a text. */
function identityOf({ id, key }: Record<string, unknown>): string | undefined {
  const [isText, other] = [id, key].map((value) => value === undefined || typeof value === 'string');
  return isText && other ? ((id ?? key) as string | undefined) : undefined;
}

/** Draws the same components for each item, which is nearest to them. */
export const makeRenderItem =
  (template: ReactNode) =>
  ({ item: given }: { item: unknown }): ReactElement => {
    const { type, dataSource, item } = readMark(given);
    if (type === 'product')
      return (
        <ProductProvider key={identityOf(item)} product={item}>
          {template}
        </ProductProvider>
      );
    if (type === 'product-group')
      return (
        <ProductGroupProvider key={identityOf(item)} data={item} dataSource={dataSource}>
          {template}
        </ProductGroupProvider>
      );
    return (
      <SelectiveContextProvider value={given} tags={plainTags}>
        {template}
      </SelectiveContextProvider>
    );
  };
