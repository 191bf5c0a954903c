import type { NavigateToPostEvent } from '@framework/engagement/records';
import type { ScreenHandlers } from '@framework/engagement/renderer/screen';
import type { FeedTracker } from '@framework/engagement/tracker';

export interface Host {
  followLink?: (url: string) => void;
  showStory?: (event: NavigateToPostEvent) => void;
}

/** Where the presses on content lead: to the host, where it has an answer. The tracker hears of those. */
export const newHandlers = (
  tracker: FeedTracker,
  { followLink, showStory }: Host,
): Pick<ScreenHandlers, 'handleDeepLink' | 'handleNavigateToPost'> => ({
  handleDeepLink:
    followLink &&
    ((event) => {
      tracker.trackDeepLinkEvent(event);
      followLink(event.url);
    }),
  handleNavigateToPost:
    showStory &&
    ((event) => {
      tracker.trackStoryEvent(event);
      showStory(event);
    }),
});
