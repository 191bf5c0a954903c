import { account } from './account/slice';
import { cart } from './cart/slice';
import { category } from './catalogue/category-slice';
import { product } from './catalogue/product-slice';
import { recentlyViewed } from './recently-viewed/slice';
import { bopis } from './stores/slice';
import { wishlist } from './wishlist/slice';

/** The parts of the app store. They are in the first chunk: none of them may reach a data source. */
export const reducers = { category, recentlyViewed, cart, product, wishlist, bopis, account };

export type AppStoreState = { [Name in keyof typeof reducers]: ReturnType<(typeof reducers)[Name]> };
