/*
 * Builds examples of three banner components, keyed by component and then by the case shown. Two
 * sources of content feed them: one takes the app's own settings, the other a changed copy of
 * them. Both are made once, when the module loads, so examples with the same source share one
 * object.
 */
import { CMSBannerCarousel } from '@framework/components/banners/CMSBannerCarousel';
import { CMSBannerStacked } from '@framework/components/banners/CMSBannerStacked';
import { Shelf } from '@framework/components/banners/Shelf';
import { ContentManagementSystem, CoreContentManagementSystemProvider } from '@framework/content-management';
import { env } from '@src/environment';
import { Text } from 'react-native';
import { type Exhibits, longText } from './samples';

const { cms } = env.app;
/**
 * Takes the settings as they are. The source below spreads them into a new object, where
 * propertyId: 2 wins over a value from cms and env stays unchanged.
 */
const provider = new CoreContentManagementSystemProvider(cms);

/** Only the banners of this property tell where they belong. */
const ofThePlace = new ContentManagementSystem(
  new CoreContentManagementSystemProvider({ ...cms, propertyId: 2 }),
);
// Set while the module loads, before a banner can render with this source.
ofThePlace.shouldFallbackToGeoIP = true;

/**
 * Both carousels spread this, so they ask for the same slot and differ in source and looks alone.
 */
const top = { cmsProviderGroup: 'home', cmsProviderSlot: 'Banner-Top' };

/** What editors publish, in the forms that it is shown in. */
export const banners: Exhibits = {
  CMSBannerCarousel: {
    'all of a slot': (
      <CMSBannerCarousel
        {...top}
        cmsProviderManagementConfig={provider}
        carouselProps={{ showArrow: true }}
      />
    ),
    'those for the place, in a given height': (
      <CMSBannerCarousel {...top} cmsProviderManagementConfig={ofThePlace} imageHeight={190} />
    ),
  },
  CMSBannerStacked: {
    'of one range': (
      <CMSBannerStacked
        cmsProviderManagementConfig={provider}
        cmsProviderGroup="home"
        cmsProviderSlot="Range"
        cmsProviderIdentifier="halo"
      />
    ),
  },
  Shelf: {
    'around a text': (
      <Shelf provider={provider} group="home">
        <Text>{longText}</Text>
      </Shelf>
    ),
  },
};
