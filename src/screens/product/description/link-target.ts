/**
 * Where a link of a description leads: to a web page, which may be named by its path on the storefront, or to the
 * device's app for mail or calls. Nothing for any other address.
 */
export function linkTarget(address: string, storefront = '') {
  const { protocol = '', href = '' } = URL.canParse(address, storefront) ? new URL(address, storefront) : {};
  if (['http:', 'https:'].includes(protocol)) return { page: href };
  return ['mailto:', 'tel:'].includes(protocol) ? { contact: href } : {};
}
