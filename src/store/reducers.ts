import { account } from './slices/account';
import { bopis } from './slices/bopis';
import { cart } from './slices/cart';
import { category } from './slices/category';
import { product } from './slices/product';
import { recentlyViewed } from './slices/recently-viewed';
import { wishlist } from './slices/wishlist';

/** The parts of the app store. They are in the first chunk: none of them may reach a data source. */
export const reducers = { category, recentlyViewed, cart, product, wishlist, bopis, account };

export type AppStoreState = { [Name in keyof typeof reducers]: ReturnType<(typeof reducers)[Name]> };
