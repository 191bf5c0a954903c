import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { webPagePath } from '@src/common/paths';
import { TesselStory } from '@src/data/tessel-service';
import '@src/widgets/feeds/register-portals';

/** What a post of the magazine opens. */
export function DiscoverStory({ id }: { id: string }) {
  const navigator = useNavigator();
  const open = (path: string) => void navigator.open(path).catch(logError);
  return (
    <TesselStory
      postID={id}
      backButton
      handleCloseStory={() => void navigator.pop()}
      handleDeeplink={open}
      handleWebPage={(url) => open(webPagePath(url))}
    />
  );
}
