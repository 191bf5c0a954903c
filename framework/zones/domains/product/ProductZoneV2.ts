/*
 * Publishes a product together with its options and whatever else the domain keeps beside them.
 * useWanted adds and loads the product, an effect resets the options when the zone goes, and the
 * memo reshapes the domain's data for documents.
 */
import { textBinding } from '@framework/data-binding/bindings';
import { useProduct } from '@framework/domains/product';
import { useWanted } from '@framework/zones/domains/use-wanted';
import { zone } from '@framework/zones/zone';
import { useEffect, useMemo } from 'react';

interface ProductZoneProps {
  instanceId?: string;
  productId?: string;
}

/** Publishes a product with what the shopper has chosen of it, which the domain keeps as long as the zone is there. */
export const ProductZoneV2 = zone(
  { productId: textBinding },
  ({ instanceId, productId }: ProductZoneProps) => {
    const instance = useProduct().getProductInstance(instanceId);
    const data = instance?.getProductData(productId);
    const resetOptions = data?.resetOptions;
    // An empty productId becomes undefined here, so nothing is added or loaded for it.
    useWanted({
      id: productId || undefined,
      record: data?.product,
      add: instance?.addProductData,
      load: data?.fetchProduct,
    });
    // The effect does nothing on its way in: it returns resetOptions as its cleanup, which React
    // calls on unmount or when that function changes.
    useEffect(() => resetOptions, [resetOptions]);

    // Options go from an array to a record keyed by id, so one with the id size is read as
    // options.size. Of two with the same id, the later one wins.
    const value = useMemo(() => {
      if (!data) return { productId };
      const { product, options, ...shown } = data;
      return {
        ...shown,
        productId,
        product: product.payload,
        options: Object.fromEntries(options.map((option) => [option.id, option])),
        rawResponse: product.payload?.rawResponse,
      };
    }, [data, productId]);
    const status = data?.product.status ?? 'loading';
    // Without a productId nothing will ever load, so the state is failure rather than a loading
    // that doesn't end.
    return { state: productId ? status : 'failure', tags: ['ProductZoneV2', 'success'], value };
  },
);
