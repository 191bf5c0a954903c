import { Feeds } from '@src/widgets/feeds/Feeds';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import type { ViewStyle } from 'react-native';
import { SearchHeader } from './SearchHeader';
import { ShopTag, shopTags } from './ShopTag';

/** The first screen of the Shop tab: a way into the search over the magazine's posts about the shop. */
export const Shop = () => (
  <ScreenWrapper needInSafeArea fixedComponentTop={<SearchHeader />}>
    <Feeds
      tags={shopTags}
      tagNavigationType="flex"
      tagContainerStyle={tagBar}
      renderTagNavigationItem={({ title }, isSelected) => <ShopTag title={title} isSelected={isSelected} />}
    />
  </ScreenWrapper>
);

const tagBar: ViewStyle = { padding: 20 };
