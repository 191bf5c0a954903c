import { Exhibition } from '@src/screens/gallery/Exhibition';
import { Account } from './Account';
import { Bag } from './Bag';
import { Listing } from './Listing';
import { ProductChoice } from './ProductChoice';
import { Reviews } from './Reviews';
import { SavedText } from './SavedText';
import { Search } from './Search';

const exhibits = {
  Product: { 'a style with its options': <ProductChoice productId="SB102" /> },
  Bag: { 'as the shop has it': <Bag /> },
  Search: { 'with suggestions': <Search /> },
  Reviews: { 'of a tank, with a form': <Reviews productId="TK201" /> },
  Account: { 'of whoever is signed in': <Account /> },
  Text: { 'about delivery': <SavedText id="delivery-note" /> },
  Listing: {
    'with filters, orders and more': <Listing categoryId="clothing-tights_and_leggings" />,
  },
};

/** The shop as screens of the builder see it: drawn with nothing but the kit and what the commerce domains know. */
export const Domains = () => <Exhibition exhibits={exhibits} />;
