import type { Options, TopBarOptions } from '@platform/navigation';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme/fonts';
import { navIcons } from '@src/theme/images';
import palette from '@src/theme/palette';
import { fontSize } from '@src/theme/sizes';
import { textStyles } from '@src/theme/styles';

const background = { color: palette.systemBackgroundHeader };
const backArrow = {
  icon: navIcons.backArrow,
  color: '#000',
  accessibilityLabel: TLi18n.string(keys.accessibility.goBack),
};
const backButton = { showTitle: false, ...backArrow };
const backIcon = { id: 'back', ...backArrow };

const bookText = { fontFamily: fonts.gotham, color: palette.textPrimary, alignment: 'center' } as const;
const subtitle = { ...bookText, fontSize: 14 };
const plainTitle = { ...bookText, fontSize: 16 };

export const defaultTopBar = {
  backButton,
  background,
  elevation: 0,
  title: {
    ...textStyles.common,
    fontFamily: fonts.bebasNeue,
    fontSize: fontSize.large,
    alignment: 'center',
  },
  subtitle: { ...textStyles.common, ...subtitle },
} as const satisfies TopBarOptions;

export const wishListTopBar: TopBarOptions = { ...defaultTopBar };

export const webviewTopBar: TopBarOptions = {
  leftButtons: [backIcon],
  background,
  elevation: 0,
  title: plainTitle,
  subtitle,
};

export const navWebView: TopBarOptions = { backButton, background, elevation: 0, title: plainTitle };

export const checkoutWebviewTopBar: TopBarOptions = { ...defaultTopBar, leftButtons: [backIcon] };

/** Laid over another record, for a bar without a line under it. */
export const headerNoDivider: TopBarOptions = { noBorder: true };

export const topBarHidden: TopBarOptions = { visible: false };

const closeLabel = TLi18n.string(keys.modal.accessibilityLabel);

export const modal: Options = {
  topBar: {
    rightButtons: [
      { id: 'header-close-btn', icon: navIcons.close, text: closeLabel, accessibilityLabel: closeLabel },
    ],
    noBorder: true,
    title: { ...plainTitle, fontFamily: fonts.ghotamBold },
  },
};
