import type { BlockRecord, FeedRecord } from '@framework/engagement/records';
import type { ImageResizeMode, ViewStyle } from 'react-native';

interface Medium {
  /** "video"; anything else is a picture. */
  type?: string;
  src?: string;
  settings?: {
    autoPlay?: boolean;
    repeat?: boolean;
    muted?: boolean;
    resizeMode?: ImageResizeMode;
    showProgressBar?: boolean;
  };
}

export interface BackgroundContainer {
  media?: Medium;
  style?: ViewStyle;
  progressBarContainerStyle?: ViewStyle;
}

export interface PageContainer {
  private_blocks?: BlockRecord[];
  options?: { verticalAlignment?: string };
}

/** A post that fills the screen: blocks at the top, in the middle and at the bottom of a picture or a film. */
export interface ContentPageRecord extends FeedRecord {
  position?: number;
  containers?: {
    backgroundContainer?: BackgroundContainer;
    topContainer?: PageContainer;
    middleContainer?: PageContainer;
    bottomContainer?: PageContainer;
  };
}
