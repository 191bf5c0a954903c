import type { Analytics } from '@framework/analytics';
import { AnalyticsDispatcher } from '@framework/analytics/analytics-dispatcher';
import type { AnalyticsProvider } from '@framework/analytics/analytics-provider';
import type { PageSupport } from '@framework/builder/page-support';
import { runFrameworks } from '@framework/builder/scripts/run-frameworks';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import type { BuilderTheme } from '@framework/builder/service/documents';
import { getDataSources } from '@framework/builder/sources/get-data-sources';
import { PAGE_SUPPORT_TOKEN } from '@framework/builder/tokens';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { Injector } from '@framework/injector';
import { loadOnce } from '@framework/load-once';
import { mapEach } from '@framework/map-each';
import type { Breakpoints } from '@framework/responsive';

/** What all published screens are drawn with. */
export interface PageData {
  theme: BuilderTheme | null;
  dataSources: DataSourceTable;
  breakpoints: Breakpoints;
  analyticsDispatcher: Analytics;
  modals: PageSupport['modals'];
  productIndexQuerySchema: unknown;
}

/** The editors' widths get their names by their order. */
function toBreakpoints(entries: ReadonlyArray<{ min_width?: number }>): Breakpoints {
  const widths = mapEach(entries, ({ min_width }) => min_width)
    .filter((width) => typeof width === 'number')
    .toSorted((one, other) => one - other);
  const [xs = 0, sm = 600, md = 1000, lg, xl] = widths;
  return { xs, sm, md, lg, xl };
}

const makeDispatcher = (dataSources: DataSourceTable) =>
  new AnalyticsDispatcher({
    adaptors: Object.values(dataSources).flatMap(({ applicableTo, implementation }) =>
      applicableTo === 'analyticsDataSource' ? (implementation as AnalyticsProvider) : [],
    ),
  });

/** It comes with the first published screen, and serves all of them. */
export const loadPageData = loadOnce(async (): Promise<PageData> => {
  const service = getAppBuilder();
  const [theme, dataSources, breakpoints, { analyticsDispatcher, modals, schemas }] = await Promise.all([
    service.getCustomTheme(),
    getDataSources(service),
    service.loadBreakpoints(),
    Injector.require(PAGE_SUPPORT_TOKEN)(),
    service.loadFonts().catch((error) => console.warn('Published screens go without their fonts', error)),
  ]);
  await runFrameworks();
  return {
    theme,
    dataSources,
    breakpoints: toBreakpoints(breakpoints),
    analyticsDispatcher: analyticsDispatcher ?? makeDispatcher(dataSources),
    modals,
    productIndexQuerySchema: schemas?.productIndexQuery,
  };
});
