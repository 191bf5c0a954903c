import { TLNetwork } from '@framework/network';
import { withoutNulls } from '@framework/null-as-absent';
import { ContentManagementSystemEnvironment, contentHosts, documentPath, propertyPath } from './document';

/** One entry of the navigation that the editors of a property keep. What they left empty is absent. */
export interface CmsCategoryTemplate {
  Identifier?: string;
  /** The `Identifier` of the entry above. */
  parentID?: string;
  /** Place among the entries of its level. */
  position?: string | number;
  displayName?: string;
  /** Address of a picture. */
  URL?: string;
  /** The shop's category that the entry stands for. */
  categoryID?: string;
  textColor?: string;
  facets?: unknown;
  customFieldA?: unknown;
  customFieldB?: unknown;
}

export type CmsNavigationLevel = 'L1' | 'L2' | 'L3';

export type CmsNavigation = {
  [Level in CmsNavigationLevel]?: { instances: Record<string, unknown> };
};

/** The lists of a level stand under names that a property can choose for itself. */
export type CmsInstanceKeys = { readonly [Level in CmsNavigationLevel]?: string };

export const defaultInstanceKeys: CmsInstanceKeys = {
  L1: 'L1_Navigation',
  L2: 'L2_Navigation',
  L3: 'L3_Navigation',
};

/** The client for what a property has published on the content service. */
export const cmsNetwork = (propertyId: string | number) =>
  new TLNetwork({ baseURL: contentHosts.production + propertyPath(propertyId) });

/** The production document is the only one that the app shows, whatever environment it runs in. */
export async function fetchCmsNavigation(network: TLNetwork): Promise<CmsNavigation | undefined> {
  const path = documentPath(ContentManagementSystemEnvironment.PROD);
  const { data } = await network.get<{ navigation?: CmsNavigation } | undefined>(path);
  return data?.navigation || undefined;
}

export const isCmsCategoryTemplateArray = (value: unknown): value is CmsCategoryTemplate[] =>
  Array.isArray(value) && value.every((entry) => typeof entry === 'object' && entry !== null);

/** The entries of one level, in the document's order. */
export function cmsNavigationEntries(
  navigation: CmsNavigation,
  level: CmsNavigationLevel,
  { [level]: key }: CmsInstanceKeys = defaultInstanceKeys,
): CmsCategoryTemplate[] {
  const entries = key && navigation[level]?.instances?.[key];
  const present = Array.isArray(entries) ? entries.filter(Boolean) : undefined;
  return isCmsCategoryTemplateArray(present) ? present.map(withoutNulls) : [];
}
