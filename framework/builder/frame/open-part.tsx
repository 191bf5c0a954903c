import { ActivatedRouteProvider } from '@framework/app-shell/router';
import { defaultActivatedRoute } from '@framework/app-shell/router/contexts';
import { DynamicContent } from '@framework/builder/pages/dynamic-content';
import { loadPageData } from '@framework/builder/pages/page-data';
import { getAppBuilder } from '@framework/builder/service/app-builder-service';
import type { ComponentType } from 'react';
import { Drawer } from './Drawer';
import { FrameScreen, type FrameScreenProps } from './FrameScreen';
import { Header } from './Header';

/** Makes a part of the frame out of a published screen. Its components find the same as on a page. */
const openWith =
  <Props extends object>(Content: ComponentType<Props & FrameScreenProps>) =>
  async (screenId: number): Promise<ComponentType<Props>> => {
    const pageData = await loadPageData();
    const screen: FrameScreenProps = {
      dynamicContent: new DynamicContent(getAppBuilder(), screenId, pageData.theme),
      breakpoints: pageData.breakpoints,
      dataSources: pageData.dataSources,
    };
    return (props) => (
      <ActivatedRouteProvider {...defaultActivatedRoute} data={pageData}>
        <Content {...props} {...screen} />
      </ActivatedRouteProvider>
    );
  };

export const openHeader = openWith(Header);
export const openFooter = openWith<object>(FrameScreen);
export const openDrawer = openWith<{ close: () => void }>(Drawer);
