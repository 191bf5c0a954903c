import { TabbedContainer } from '@framework/components/TabbedContainer';
import { minWidth, ResponsiveView } from '@framework/responsive';
import { useResponsiveStyle } from '@framework/responsive/breakpoints';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { TitleText } from '@src/widgets/frame/TitleText';
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { AccountDetails } from './details/AccountDetails';
import { LogOutButton } from './LogOutButton';
import { MyOrdersContainer } from './orders/MyOrdersContainer';

/** From here on there is room for two columns. */
const wide = (style: ViewStyle) => minWidth(600, style);

const drawTab = (text: string, panel: ReactNode) => ({
  tab: <BrandText style={styles.tab}>{text}</BrandText>,
  activeTab: <BrandText style={[styles.tab, styles.activeTab]}>{text}</BrandText>,
  renderContent: () => (
    <ResponsiveView style={styles.panel} breakpoints={wide({ flex: 1 })}>
      {panel}
    </ResponsiveView>
  ),
});

/** Orders and details on one page, for browsers. */
export function AccountDetailsWeb() {
  const container = useResponsiveStyle<ViewStyle>({ breakpoints: wide({ flexDirection: 'row' }) });
  const tabs = useResponsiveStyle<ViewStyle>({
    style: styles.tabs,
    breakpoints: wide({ width: '20%', minWidth: 200 }),
  });
  return (
    <>
      <ResponsiveView style={styles.head} breakpoints={wide({ margin: 32 })}>
        <TitleText>{TLi18n.string(keys.tabTitles.account)}</TitleText>
        <LogOutButton style={styles.logOut} />
      </ResponsiveView>
      <TabbedContainer
        tabs={[
          drawTab(TLi18n.string(keys.account.orders), <MyOrdersContainer />),
          drawTab(TLi18n.string(keys.account.accountDetails), <AccountDetails />),
        ]}
        style={container}
        tabContainerStyle={tabs}
        tabTouchableStyle={styles.tabButton}
      />
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', margin: 10 },
  logOut: { paddingHorizontal: 20 },
  tabs: { flexDirection: 'column', paddingHorizontal: 12 },
  tabButton: { flexBasis: 'auto', paddingVertical: 12 },
  tab: { color: palette.textSecondary, fontSize: 15 },
  // Room for a spinner.
  panel: { minHeight: 200 },
  activeTab: { color: palette.textPrimary, fontFamily: fonts.ghotamBold },
});
