import { useLinkPress } from '@framework/engagement/blocks/press/use-press';
import type { PictureProps } from './ImageBlock';

/** A film that a slide can play. */
export interface VideoModalSource {
  source?: { src?: string; ratio?: number };
  closeIcon?: { color?: string; position?: string };
}

export interface PressedPicture extends Pick<PictureProps, 'link' | 'tag' | 'feedType'> {
  /** Played by a press when there is no link. */
  video?: VideoModalSource;
  openModal?: (video: VideoModalSource) => void;
}

/** Gives the press handler of a picture that may stand for a film, if there is something to do. */
export function usePicturePress({ link, tag, feedType, video, openModal }: PressedPicture) {
  const press = useLinkPress({ link, tag, feedType });
  return !link && video?.source?.src && openModal ? () => openModal(video) : press;
}
