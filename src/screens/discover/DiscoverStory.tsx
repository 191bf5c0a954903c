import { useNavigator } from '@framework/app-shell/router';
import { webPagePath } from '@src/common/paths';
import { TesselStory } from '@src/data/tessel-service';
import { useOpen } from '@src/widgets/frame/use-open';
import '@src/widgets/feeds/register-portals';

/** The arrow stays where it is while the story scrolls: in the margin it covers no text. */
const besideTexts = { left: -10, paddingRight: 22 };

/** What a post of the magazine opens. */
export function DiscoverStory({ id }: { id: string }) {
  const navigator = useNavigator();
  const open = useOpen();
  return (
    <TesselStory
      postID={id}
      backButton
      backArrowPosition={besideTexts}
      handleCloseStory={() => void navigator.pop()}
      handleDeeplink={open}
      handleWebPage={(url) => open(webPagePath(url))}
    />
  );
}
