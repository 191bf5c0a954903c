import type { CommerceSelectedRefinements } from '@framework/commerce/records';

/** Reads the storefront's filter parameters, pairs such as prefn1=colour and prefv1=Black, from a link. */
export function convertPrefToRefinements(
  query: Record<string, string | undefined>,
): CommerceSelectedRefinements | undefined {
  const nameKeys = Object.keys(query).filter((key) => key.includes('prefn'));
  if (!nameKeys.length) return undefined;

  const refinements: CommerceSelectedRefinements = {};
  for (const nameKey of nameKeys) {
    const id = `c_${query[nameKey]}`;
    const value = query[nameKey.replace('n', 'v')];
    refinements[id] = [...(refinements[id] ?? []), ...(value ? [value] : [])];
  }
  return refinements;
}
