import { Exhibition } from '@src/screens/gallery/Exhibition';
import { Bag } from './Bag';
import { ProductChoice } from './ProductChoice';

const exhibits = {
  Product: { 'a style with its options': <ProductChoice productId="SB102" /> },
  Bag: { 'as the shop has it': <Bag /> },
};

/** The shop as screens of the builder see it: drawn with nothing but the kit and what the commerce domains know. */
export const Domains = () => <Exhibition exhibits={exhibits} />;
