import { developmentHost } from '@platform/development-host';
import { type Exhibits, picture } from '@src/screens/gallery/samples';
import { inBothEditions } from './in-both-editions';

/** Of the demo shop. */
const products = {
  baseUrl: `${developmentHost}/product-service`,
  items: ['SB101_SGE', 'LG402_SGE', 'TK205_CLY'].map((productId) => ({ productId })),
  deepLinkUrl: 'solvane://shop/product/',
  parentWidth: 350,
};

/** Blocks about things that the shop sells. */
export const productBlocks: Exhibits = {
  'GridWall block': inBothEditions({
    ...products,
    private_type: 'GridWall',
    options: { spaceBetweenHorizontal: 10, spaceBetweenVertical: 12 },
  }),
  'ProductCarousel block': inBothEditions({
    ...products,
    private_type: 'ProductCarousel',
    options: { itemWidthPercent: 40, itemHorizontalPaddingPercent: 2, activeSlideAlignment: 'start' },
  }),
  'RecipeList and ShopIngredients blocks': inBothEditions(
    {
      private_type: 'RecipeList',
      items: [
        { text: 'A dress', thumbnail: { source: { uri: picture } } },
        { text: 'Sandals', link: { actions: { type: 'deep-link', value: '/sandals' } } },
        { text: 'Sunshine' },
      ],
    },
    {
      private_type: 'ShopIngredients',
      text: 'Shop the list',
      icon: { type: 'rightArrow' },
      buttonStyle: { padding: 12, borderWidth: 1 },
      actions: { value: '/list?' },
    },
  ),
};
