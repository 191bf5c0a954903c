import type { BuilderTheme } from '@framework/builder/layout/theme';
import { runScript } from '@framework/builder/scripts/run-script';
import { type DataSourceTable, getDataSources } from '@framework/builder/sources/get-data-sources';
import { APP_BUILDER_TOKEN } from '@framework/builder/tokens';
import { Injector } from '@framework/injector';
import { loadOnce } from '@framework/load-once';
import type { Breakpoints } from '@framework/responsive';

/** What all published screens are drawn with. */
export interface PageData {
  theme: BuilderTheme | null;
  dataSources: DataSourceTable;
  breakpoints: Breakpoints;
}

/** The editors' widths get their names by their order. */
export function toBreakpoints(entries: ReadonlyArray<{ min_width?: number }>): Breakpoints {
  const widths = entries.flatMap(({ min_width }) => min_width ?? []).toSorted((one, other) => one - other);
  const [xs = 0, sm = 600, md = 1000, lg, xl] = widths;
  return { xs, sm, md, lg, xl };
}

/** It comes with the first published screen, and serves all of them. */
export const loadPageData = loadOnce(async (): Promise<PageData> => {
  const service = Injector.require(APP_BUILDER_TOKEN);
  const [theme, dataSources, breakpoints] = await Promise.all([
    service.getCustomTheme(),
    getDataSources(service),
    service.loadBreakpoints(),
    service.loadFonts().catch((error) => console.warn('Published screens go without their fonts', error)),
  ]);
  for await (const script of service.getFrameworkBundles()) await runScript(script);
  return { theme, dataSources, breakpoints: toBreakpoints(breakpoints) };
});
