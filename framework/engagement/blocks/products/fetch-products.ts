import { TLNetwork } from '@framework/network';

/** What the product service answers, as far as it is read. */
interface ProductDocument {
  name?: string;
  price?: { formattedValue?: string };
  galleryImageList?: { galleryImage?: Array<{ format: string; url: string }> };
}

export interface ProductTileData extends Pick<ProductDocument, 'name' | 'price'> {
  productId: string;
  image?: { url: string };
}

/** Where products are found, and which of their pictures is shown. */
export interface ProductSource {
  baseUrl: string;
  imageFormat?: string;
}

/** Those that can be had, in their order. */
export async function fetchProducts(
  productIds: readonly string[],
  { baseUrl, imageFormat }: ProductSource,
): Promise<ProductTileData[]> {
  const network = new TLNetwork({ baseURL: baseUrl });
  const format = imageFormat || 'Regular_Mobile';
  const fetchProduct = async (productId: string): Promise<ProductTileData[]> => {
    try {
      const { data } = await network.get<ProductDocument>(encodeURIComponent(productId));
      const { name, price, galleryImageList } = data;
      if (!galleryImageList) throw new Error('It has no pictures');
      const image = galleryImageList.galleryImage?.find((one) => one.format === format);
      return [{ productId, name, price, image }];
    } catch (error) {
      console.warn(`Product ${productId} is left out`, error);
      return [];
    }
  };
  return (await Promise.all(productIds.map(fetchProduct))).flat();
}
