import { makeModal } from '@framework/app-shell/modals';
import { defaultActivatedRoute } from '@framework/app-shell/router/contexts';
import { flattenRoutes } from '@framework/app-shell/router/match';
import { APP_TOKEN } from '@framework/app-shell/tokens';
import { registerExternalAction } from '@framework/builder/external-actions';
import type { PageSupport } from '@framework/builder/page-support';
import type { MessagingDataSource, ProductGroupDataSource } from '@framework/commerce';
import { lateComponent } from '@framework/components/late-component';
import { createContentSource } from '@framework/domains/content/commerce-source';
import { Injector } from '@framework/injector';
import { askForNotifications, hasNotifications } from '@platform/permissions';
import { commerceDataSource } from '@src/data/shop/instances';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import groupBy from 'lodash/groupBy';
import mapValues from 'lodash/mapValues';

const groups: ProductGroupDataSource = {
  async fetchProductGroups({ groupBy: field, categoryId, limit }) {
    const { products } = await commerceDataSource.fetchProductIndex({ categoryId, limit });
    return { groups: mapValues(groupBy(products, field), (members, id) => ({ id, products: members })) };
  },
};

const texts = { fetchContentModelData: createContentSource(commerceDataSource).fetchContentModelInstance };

const device: MessagingDataSource = {
  isDeviceRegisteredForPushNotifications: hasNotifications,
  registerDeviceForPushNotifications: askForNotifications,
};

const source = (id: string, applicableTo: string, implementation: object) => ({
  id,
  type: id,
  name: id,
  applicableTo,
  implementation,
});

/** Draws what the editors have published at the path. */
const publishedPage = (path: string) =>
  lateComponent(async () => {
    const entry = flattenRoutes(Injector.require(APP_TOKEN).routes).find((one) => one.path === path);
    const Page = await entry?.route.loadComponent?.(defaultActivatedRoute);
    if (!Page) throw new Error(`Nothing is published at ${path}`);
    return () => <Page componentId={path} />;
  });

registerExternalAction('ShowNote', (message) =>
  Toast.show((onClose) => toastMessage({ message: String(message), onClose })),
);

/** What the pages of the demo use that this app itself has no need of. */
export const demoSupport = {
  dataSources: {
    groups: source('groups', 'productGroupDataSource', groups),
    texts: source('texts', 'layoutDataSource', texts),
    device: source('device', 'messagingDataSource', device),
  },
  modals: { question: makeModal(publishedPage('/demo/zones/question')) },
} satisfies PageSupport;
