import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import { lateComponent } from '@framework/components/late-component';
import { noRender } from '@src/common/views';
import { TesselFeed } from '@src/data/tessel-service';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { useOpen } from '@src/widgets/frame/use-open';
import { useOpenWebPage } from '@src/widgets/web-view/use-open-web-page';
import { type ComponentProps, useState } from 'react';
import './register-portals';
import { useKnownReader } from './use-known-reader';

/** Under which the editors put the posts of each place. */
export const FEEDS_TAG = {
  DISCOVER: 'discover',
  FORYOU: 'for-you',
  SHOP: 'shop',
  BAGBANNER: 'bag-banner',
} as const;

/** Few shoppers ever need it. */
const ShopMenu = lateComponent(async () => (await import('@src/widgets/categories/ShopMenu')).ShopMenu);

type FeedProps = ComponentProps<typeof TesselFeed>;

interface FeedsProps
  extends Pick<
    FeedProps,
    | 'handleError'
    | 'refreshAppOnForeground'
    | 'renderTagNavigationItem'
    | 'showTagsNav'
    | 'tagContainerStyle'
    | 'tagNavigationType'
  > {
  tags: string | readonly string[];
  /** In a page with other things, which scrolls by itself: nothing holds the place of posts that there may not be. */
  isInPage?: boolean;
}

/** Posts of the magazine. Where they are all there is, the shop's menu stands in for them. */
export function Feeds({ tags, showTagsNav = Array.isArray(tags), isInPage = false, ...feed }: FeedsProps) {
  const open = useOpen();
  const openWebPage = useOpenWebPage();
  const isReaderKnown = useKnownReader();
  const [attempt, setAttempt] = useState(0);
  if (!isReaderKnown) return null;
  // What kept the menu away has mostly kept the posts away, too: they are asked for again with it.
  const tryAgain = () => setAttempt(attempt + 1);
  const renderMenu = () => (
    <FailureBoundary renderFailure={() => <ScreenFailure retry={tryAgain} />}>
      <ShopMenu reload={tryAgain} />
    </FailureBoundary>
  );
  const place = isInPage ? { scroll: false, renderLoading: noRender } : { renderEmpty: renderMenu };
  return (
    <TesselFeed
      key={attempt}
      {...feed}
      {...place}
      tags={tags}
      showTagsNav={showTagsNav}
      initialTag={showTagsNav && typeof tags !== 'string' ? tags[0] : undefined}
      handleShowStory={(id) => open(`discover/${encodeURIComponent(id)}`)}
      handleDeeplink={open}
      handleWebPage={openWebPage}
    />
  );
}
