import { use } from 'react';
import { CardContext, EngagementContext } from './contexts';

/** Lets a block of the app's own tell of a press, in the name of the post that it stands in. */
export function useAnalyticsEvent() {
  const { plausibleService, feedType = '' } = use(EngagementContext);
  const { id: postId = '', name: postTitle = '' } = use(CardContext);
  return {
    trackPlausibleEvent: (click: object) =>
      plausibleService?.trackClickEvent({ ...click, postId, postTitle, feedType }),
  };
}
