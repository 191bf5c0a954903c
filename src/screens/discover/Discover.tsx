import { useHoldAppearance } from '@platform/navigation';
import { FEEDS_TAG, Feeds } from '@src/widgets/feeds/Feeds';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useReader } from './use-reader';

const tags = [FEEDS_TAG.DISCOVER, FEEDS_TAG.FORYOU];

/** The screen counts as seen once there is something to see. */
function NotYet() {
  useHoldAppearance();
  return null;
}

/** Home: the magazine's posts for this shopper. */
export function Discover() {
  const isReaderKnown = useReader();
  if (!isReaderKnown) return <NotYet />;
  return (
    <ScreenWrapper needInSafeArea>
      <Feeds tags={tags} showTagsNav={false} refreshAppOnForeground />
    </ScreenWrapper>
  );
}
