import type { CommerceProduct } from '@framework/commerce/records';
import { useAnswer } from '@framework/use-answer';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import type { SearchSuggestionItem } from './suggestions';

type Suggested = Partial<Pick<SearchSuggestionItem, 'categoryId' | 'productId'>>;

async function getRecommendedProducts({ categoryId, productId }: Suggested): Promise<CommerceProduct[]> {
  if (categoryId) return (await commerceDataSource.fetchProductIndex({ keyword: categoryId })).products;
  return productId ? commerceDataSource.fetchProductRecommendations(productId) : [];
}

/** Products near to what the shop has suggested. */
export function useRecommendedFor({ categoryId, productId }: Suggested = {}): CommerceProduct[] {
  const { value = [] } = useAnswer(
    () => getRecommendedProducts({ categoryId, productId }),
    [categoryId, productId],
    logError,
  );
  return value;
}
