import { useModals } from '@framework/app-shell/modals';
import { giftCardPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { categoriesSelector } from '@src/store/catalogue/selectors';
import { useOpen } from '@src/widgets/frame/use-open';
import { useSelector } from 'react-redux';
import { Search } from './Search';

/** A category with a screen of its own. */
const GIFT_CARDS = 'collection-gift_card';

const screens = { product: 'product', category: 'category', index: 'pindex' };

/** Gives the press handler of a search row: it opens the search and then what the shopper has found. */
export function useSearch(): () => Promise<void> {
  const { showModal } = useModals();
  const open = useOpen();
  const categories = useSelector(categoriesSelector);
  return async () => {
    // It rejects when the shopper leaves it in any other way than by a search.
    const result = await showModal(Search, { categories }).catch(noop);
    if (!result?.query) return;
    const { type, query, title, total } = result;
    if (query === GIFT_CARDS) {
      await open(giftCardPaths.buyGiftCard);
      return;
    }
    // In the address, so that a reloaded page still knows that it lists a search.
    const path = `shop/${screens[type]}/${encodeURIComponent(query)}?fromSearch=true`;
    await open(path, { title, fromSearch: true, total });
  };
}
