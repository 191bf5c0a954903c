/*
 * Puts its children between two banner carousels, which are filled from the slots Banner-Top and
 * Banner-Bottom of one group. Both are given the same provider, and so share its requests.
 */
import type { ContentProvider } from '@framework/content-management';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { type BannerCarouselProps, CMSBannerCarousel } from './CMSBannerCarousel';

interface ShelfProps {
  provider: ContentProvider;
  group: string;
  identifier?: string;
  children?: ReactNode;
  /** Of carousels without props of their own. */
  carouselHeight?: number;
  topCarouselProps?: BannerCarouselProps;
  bottomCarouselProps?: BannerCarouselProps;
}

/** Anything between the banners that a group has for above and below it. */
export const Shelf = memo(function Shelf({
  provider,
  group,
  identifier,
  children,
  carouselHeight,
  topCarouselProps,
  bottomCarouselProps,
}: ShelfProps) {
  // Used only where a carousel's props are undefined. Props that are given replace these whole, so
  // carouselHeight then has no effect on that carousel and the page indicator is no longer hidden
  // from here.
  const usualProps = { style: { height: carouselHeight }, hidePageIndicator: true };
  const banners = (slot: string, carouselProps: BannerCarouselProps = usualProps) => (
    <CMSBannerCarousel
      cmsProviderManagementConfig={provider}
      cmsProviderGroup={group}
      cmsProviderSlot={slot}
      cmsProviderIdentifier={identifier}
      carouselProps={carouselProps}
    />
  );
  return (
    <View>
      {banners('Banner-Top', topCarouselProps)}
      {children}
      {banners('Banner-Bottom', bottomCarouselProps)}
    </View>
  );
});
