import { APP_TOKEN } from '@framework/app-shell/tokens';
import { registerScreen } from '@framework/builder-engagement/register-screen';
import { STORY_SCREEN, StoryScreen } from '@framework/builder-engagement/StoryScreen';
import { type EngagementConfig, TLEngagement } from '@framework/builder-engagement/tl-engagement';
import { Injector } from '@framework/injector';
import { type ComponentProps, Fragment } from 'react';

/** The engagement package of an app, with the screen that its cards open. */
export function startFeeds(config: EngagementConfig) {
  const engagement = TLEngagement(config);
  registerScreen(STORY_SCREEN, (story: Omit<ComponentProps<typeof StoryScreen>, 'Story'>) => {
    // The app's own blocks may need what it has around its other screens.
    const { screenWrap: Wrap = Fragment } = Injector.require(APP_TOKEN).router.options;
    return (
      <Wrap>
        <StoryScreen {...story} Story={engagement.EngagementComp} />
      </Wrap>
    );
  });
  return engagement;
}
