import { useRouteParams } from '@framework/app-shell/router';
import type { RoutedValue } from './use-data-source';

/** What a zone shows: what the editors have set, unless the page's address is to tell it and does. */
export function useZoneId(id: RoutedValue | undefined, idParam: string): string | undefined {
  const { [idParam]: inRoute } = useRouteParams();
  return (id?.shouldUseRoute ? (inRoute ?? id.value) : id?.value) || undefined;
}
