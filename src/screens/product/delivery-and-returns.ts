import { isCaRegion, isUsRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import type { ImageName } from '@src/theme';
import type { InfoRow } from '@src/widgets/products/InfoButton';

const row = (texts: { title: string; subTitle: string }, page: string, icon: ImageName): InfoRow => ({
  title: TLi18n.string(texts.title),
  subTitle: TLi18n.string(texts.subTitle),
  path: `/${page}.html`,
  icon,
});

const { click_and_collect, delivery, returns } = keys.pdp;

/** What the storefront explains about the way of an order. In North America no store hands orders out. */
export const deliveryAndReturns: readonly InfoRow[] = [
  ...(isUsRegion() || isCaRegion() ? [] : [row(click_and_collect, 'click-collect', 'click_and_collect')]),
  row(delivery, 'shipping-information', 'freeDelivery'),
  row(returns, 'returns-exchanges', 'returns'),
];
