import { keys, TLi18n } from '@src/i18n';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { ScreenBackArrow } from '@src/widgets/frame/ScreenBackArrow';

/** The bar of the screens about stores. */
export const StoreHeader = () => (
  <HeaderRow left={<ScreenBackArrow />}>{TLi18n.string(keys.screenTitles.findStore)}</HeaderRow>
);
