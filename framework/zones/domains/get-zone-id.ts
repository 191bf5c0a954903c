/** What a page names, or what its editors have set for when it names nothing. */
export const getZoneId = (id?: string, defaultId?: string): string | undefined =>
  id || defaultId || undefined;
