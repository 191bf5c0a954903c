import type { TopBarButton } from '@platform/navigation';
import { keys, TLi18n } from '@src/i18n';
import { navIcons } from '@src/theme/images';
import { GoBackButton } from './GoBackButton';

export const navButtonsID = {
  search: 'header-search-btn',
  backToSearch: 'header-back-to-search-btn',
  goBack: 'header-go-back-btn',
  share: 'header-share-btn',
};

const search = {
  icon: navIcons.search,
  text: TLi18n.string(keys.screenTitles.search),
  accessibilityLabel: TLi18n.string(keys.accessibility.searchBtn),
};

export const headerSearch: TopBarButton[] = [{ id: navButtonsID.search, ...search }];
export const headerBackToSearch: TopBarButton[] = [{ id: navButtonsID.backToSearch, ...search }];

export const goBackActionButton: TopBarButton[] = [
  {
    id: navButtonsID.goBack,
    text: TLi18n.string(keys.actions.back),
    accessibilityLabel: TLi18n.string(keys.accessibility.goBack),
    component: { name: GoBackButton.id },
  },
];
