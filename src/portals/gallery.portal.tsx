import { Gallery } from '../screens/gallery/Gallery';
import { ScreenWrapper } from '../widgets/ScreenWrapper';

export const GalleryPortal = () => (
  <ScreenWrapper>
    <Gallery />
  </ScreenWrapper>
);
