import { mergeOptions, type Options, setDefaultOptions } from '@platform/navigation';
import { ghotamMedium } from '@src/theme/fonts';
import palette from '@src/theme/palette';
import { fontSize } from '@src/theme/sizes';
import { defaultTopBar } from './top-bars';

/** How tabs, top bars and screens look unless they say otherwise. */
export const navDefault: Options = {
  layout: { backgroundColor: palette.systemBackgroundPrimary },
  // Android would write the clock in white.
  statusBar: { style: 'dark' },
  bottomTab: {
    iconColor: palette.iconInactive,
    textColor: palette.iconInactive,
    selectedIconColor: palette.iconPrimary,
    selectedTextColor: palette.textPrimary,
    fontSize: fontSize.secondary,
    selectedFontSize: fontSize.secondary,
    badgeColor: palette.iconPrimary,
    fontFamily: ghotamMedium,
  },
  bottomTabs: {
    backgroundColor: palette.systemBackgroundHeader,
    hideShadow: false,
    translucent: false,
    titleDisplayMode: 'alwaysShow',
  },
  topBar: {
    ...defaultTopBar,
    backButton: { ...defaultTopBar.backButton, color: palette.textPrimary },
  },
};

export const setDefaultNavOptions = () => setDefaultOptions(navDefault);

/** Writes the number of items in the bag onto the bag's tab. */
export const updateCartCountBadge = (count?: number) =>
  mergeOptions('CART_TAB', { bottomTab: { badge: `${count || 0}`, badgeColor: palette.iconPrimary } });
