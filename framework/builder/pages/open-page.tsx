import {
  ActivatedRouteProvider,
  makeScreen,
  type ScreenComponent,
  useActivatedRoute,
} from '@framework/app-shell/router';
import type { ScreenButtons } from '@framework/app-shell/router/route';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import { useState } from 'react';
import type { ViewStyle } from 'react-native';
import { DynamicPage } from './DynamicPage';
import { DynamicContent } from './dynamic-content';
import { PageHostProvider } from './PageHostProvider';
import { loadPageData, type PageData } from './page-data';

interface PageSettings {
  disableRefresh?: boolean;
  /** Lies below the page's own style. */
  screenStyle?: ViewStyle;
}

interface RouteData extends PageData, PageSettings {
  dynamicContent: DynamicContent;
}

/** The components of the page find in their route's data what all published screens are drawn with. */
function RoutePage(pageData: RouteData) {
  const route = useActivatedRoute();
  // What whoever opened the page has passed lies over it.
  const [data] = useState({ ...pageData, ...route.data });
  return (
    <ActivatedRouteProvider {...route} data={data}>
      <PageHostProvider dataSources={pageData.dataSources}>
        <DynamicPage {...pageData} />
      </PageHostProvider>
    </ActivatedRouteProvider>
  );
}

/** Makes the screen of a route out of a published one. */
export async function openPage(
  screenId: number,
  { buttons, ...settings }: PageSettings & { buttons?: ScreenButtons },
): Promise<ScreenComponent> {
  const pageData = await loadPageData();
  const dynamicContent = new DynamicContent(getAppBuilder(), screenId, pageData.theme);
  return makeScreen(() => <RoutePage {...pageData} {...settings} dynamicContent={dynamicContent} />, {
    buttons,
  });
}
