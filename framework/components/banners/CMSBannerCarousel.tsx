/*
 * Shows the banners of a slot in a carousel, each drawn by the renderInstance inherited from
 * CMSBanner. The slot's content arrives as cmsData from withCMSProvider, and until it has come
 * nothing is drawn.
 */
import { MultiCarousel, type MultiCarouselProps } from '@framework/components/carousel/MultiCarousel';
import type { ContentInstance } from '@framework/content-management';
import { View } from 'react-native';
import { CMSBanner, type CMSBannerProps } from './CMSBanner';
import { withCMSProvider } from './with-cms-provider';

export type BannerCarouselProps = MultiCarouselProps<ContentInstance>;

interface CMSBannerCarouselProps extends CMSBannerProps {
  /**
   * Spread last, so it can override even the data and the paging. It replaces the usual props as a
   * whole: without a style in it, the minimum height of 200 is gone.
   */
  carouselProps?: BannerCarouselProps;
}

const usualProps: BannerCarouselProps = { style: { minHeight: 200 } };

class BannerCarousel extends CMSBanner<CMSBannerCarouselProps> {
  static override displayName = 'CMSBannerCarousel';

  override render() {
    const { cmsData, style, carouselProps = usualProps } = this.props;
    if (!cmsData?.instances) return null;
    return (
      <View style={style}>
        <MultiCarousel
          data={cmsData.instances}
          itemsPerPage={1}
          renderItem={({ item, index }) => this.renderInstance(item, index)}
          {...carouselProps}
        />
      </View>
    );
  }
}

/** The banners of a slot, one a page. */
export const CMSBannerCarousel = withCMSProvider(BannerCarousel);
