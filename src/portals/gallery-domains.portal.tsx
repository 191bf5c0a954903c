/*
 * Shows the gallery's domains in the screen wrapper, without view tracking.
 */
import { Domains } from '@src/screens/gallery/domains/Domains';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';

export const GalleryDomainsPortal = () => (
  <ScreenWrapper>
    <Domains />
  </ScreenWrapper>
);
