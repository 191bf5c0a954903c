/*
 * Hands a press on a slide to the app's own handler when the engagement context has one, and else
 * opens `VideoModal`. The edition's `slidesFillScreen` reaches that modal as `fillsScreen`, so it
 * has no say once the app handles the press.
 */
import { useModals } from '@framework/app-shell/modals';
import { ImageCarouselV2 } from '@framework/engagement/blocks/carousels/ImageCarouselV2';
import { EngagementContext } from '@framework/engagement/blocks/contexts';
import { useEdition } from '@framework/engagement/blocks/edition';
import type { VideoModalSource } from '@framework/engagement/blocks/pictures/use-picture-press';
import { type ComponentProps, memo, use } from 'react';
import { VideoModal } from './VideoModal';

/** Slides that stand for films. A press plays one alone. */
export const VideoCarousel = memo(function VideoCarousel(carousel: ComponentProps<typeof ImageCarouselV2>) {
  const { handleVideoModalOpen } = use(EngagementContext);
  const { slidesFillScreen: fillsScreen } = useEdition();
  const { showModal } = useModals();
  const play = (video: VideoModalSource) => {
    // It only ever closes without an answer.
    showModal(VideoModal, { video, fillsScreen }).catch(() => {});
  };
  // `openModal` stands after the spread, so one among the carousel's props is replaced.
  return <ImageCarouselV2 {...carousel} openModal={handleVideoModalOpen ?? play} />;
});
