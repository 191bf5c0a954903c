/*
 * Shows the gallery in the screen wrapper, without view tracking.
 */
import { Gallery } from '@src/screens/gallery/Gallery';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';

export const GalleryPortal = () => (
  <ScreenWrapper>
    <Gallery />
  </ScreenWrapper>
);
