import { appWidgets } from './app-widgets';
import { bagWidgets } from './bag-widgets';
import { banners } from './banners';
import { appPartBlocks } from './blocks/app-parts';
import { basicBlocks } from './blocks/basics';
import { carouselBlocks } from './blocks/carousels';
import { interactiveBlocks } from './blocks/interactive';
import { layoutBlocks } from './blocks/layouts';
import { mediaBlocks } from './blocks/media';
import { productBlocks } from './blocks/products';
import { textBlocks } from './blocks/texts';
import { commerceWidgets } from './commerce-widgets';
import { connectedServices } from './connected-services';
import { developerMenus } from './developer-menus';
import { Exhibition } from './Exhibition';
import { formWidgets } from './form-widgets';
import { generalComponents } from './general-components';
import { kitControls } from './kit-controls';
import { listings } from './listings';
import { orderWidgets } from './order-widgets';
import { readyForms } from './ready-forms';
import { reviewWidgets } from './review-widgets';
import { shelves } from './shelves';
import { storeWidgets } from './store-widgets';

const exhibits = {
  ...generalComponents,
  ...kitControls,
  ...commerceWidgets,
  ...bagWidgets,
  ...listings,
  ...appWidgets,
  ...reviewWidgets,
  ...shelves,
  ...banners,
  ...connectedServices,
  ...storeWidgets,
  ...formWidgets,
  ...readyForms,
  ...orderWidgets,
  ...developerMenus,
  ...basicBlocks,
  ...carouselBlocks,
  ...productBlocks,
  ...textBlocks,
  ...layoutBlocks,
  ...interactiveBlocks,
  ...mediaBlocks,
  ...appPartBlocks,
};

/** All components of the kit. */
export const Gallery = () => <Exhibition exhibits={exhibits} />;
