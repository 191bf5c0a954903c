/** Counts what shoppers do in a feed. */
export interface FeedTracker {
  trackPostImpression: (post: object) => void;
  trackClickEvent: (click: object) => void;
  trackDeepLinkEvent: (event: object) => void;
  trackStoryEvent: (event: object) => void;
}
