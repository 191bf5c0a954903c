import { useNavigator } from '@framework/app-shell/router';
import { lateComponent } from '@framework/components/late-component';
import { TesselStory } from '@src/data/tessel-service';
import { useOpen } from '@src/widgets/frame/use-open';
import { useOpenWebPage } from '@src/widgets/web-view/use-open-web-page';
import { WebView } from '@src/widgets/web-view/WebView';
import '@src/widgets/feeds/register-portals';

/** The arrow stays where it is while the story scrolls: in the margin it covers no text. */
const besideTexts = { left: -10, paddingRight: 22 };

/** Few readers ever need it. */
const NoStory = lateComponent(async () => (await import('./NoStory')).NoStory);

/** What a post of the magazine opens. */
export function DiscoverStory({ id }: { id: string }) {
  const navigator = useNavigator();
  const open = useOpen();
  const openWebPage = useOpenWebPage();
  return (
    <TesselStory
      postID={id}
      backButton
      backArrowPosition={besideTexts}
      handleCloseStory={() => void navigator.pop()}
      handleDeeplink={open}
      handleWebPage={openWebPage}
      renderWebPage={(url) => <WebView uri={url} />}
      renderEmpty={() => <NoStory />}
    />
  );
}
