import type { CommerceCategory } from '@framework/commerce/records';
import {
  cmsNavigationEntries,
  cmsNetwork,
  fetchCmsNavigation,
} from '@framework/content-management/navigation';
import { logError } from '@src/common/log-error';
import { env } from '@src/environment';

const { cms, solvaneUrls } = env.app;
const network = cmsNetwork(cms.propertyId);

async function fetchPictures() {
  try {
    const navigation = await fetchCmsNavigation(network);
    return navigation ? cmsNavigationEntries(navigation, 'L1') : [];
  } catch (error) {
    logError(error);
    return [];
  }
}

/** The categories with the pictures that the editors have chosen for them, or with the common one. */
export async function getCategoryImages(categories: CommerceCategory[]): Promise<CommerceCategory[]> {
  const pictures = await fetchPictures();
  return categories.map((category) => {
    const picture = pictures.find(({ categoryID }) => categoryID === category.id);
    return { ...category, image: { uri: picture?.URL || solvaneUrls.defaultCarouselImageURL } };
  });
}
