/*
 * Turns a category of the shop, together with the page of its children, into the app's record.
 * With no category given, it makes the root, which exists only in the app, with a fixed id and
 * title.
 */
import type { Category, CategoryPagedQueryResponse } from '@commercetools/platform-sdk';
import type { CommerceCategory } from '@framework/commerce/records';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { localizedString } from './texts';

/** Without a category, the top of them all. */
export function category(
  locale: string,
  resource?: Category,
  children?: CategoryPagedQueryResponse,
): CommerceCategory {
  // Only the first source of the first asset becomes the picture.
  const picture = resource?.assets?.[0]?.sources[0];
  return {
    id: resource?.id ?? STATIC_CATEGORY_ID.root,
    title: localizedString(locale, resource?.name) ?? 'Top Categories',
    handle: localizedString(locale, resource?.slug),
    image: picture && { uri: picture.uri, height: picture.dimensions?.h, width: picture.dimensions?.w },
    pageTitle: localizedString(locale, resource?.metaTitle),
    pageDescription: localizedString(locale, resource?.metaDescription),
    dataSourceType: 'commercetools',
    parentId: resource?.parent?.id,
    categories: children?.results.map((child) => category(locale, child)),
  };
}
