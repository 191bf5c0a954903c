import type { CommerceCategory } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { commerceDataSource } from '@src/data/shop/instances';
import { useEffect, useState } from 'react';
import { getCategoryImages } from './category-images';

/** The categories in a category, each with a picture. Nothing until they are there. */
export function useCategories(categoryId?: string): CommerceCategory[] | undefined {
  const [id] = useState(categoryId);
  const [categories, setCategories] = useState<CommerceCategory[]>();
  useEffect(() => {
    commerceDataSource
      .fetchCategory(id)
      .then((category) => getCategoryImages(category.categories ?? []))
      .then(setCategories)
      .catch(logError);
  }, [id]);
  return categories;
}
