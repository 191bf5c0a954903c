import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { accountSelectors } from '@src/store/account/selectors';
import { useKnownAccount } from '@src/store/account/use-known-account';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { MenuList } from '@src/widgets/MenuList';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type DetailsMenuItem, getSubtitle, menuItems } from './details-menu';

/** What the shop knows of the customer, and where each of it can be changed. */
export function AccountDetails() {
  const navigator = useNavigator();
  const account = useSelector(accountSelectors.value);
  useKnownAccount();

  const renderLabel = ({ label, subtitleKey, fallbackSubtitle }: DetailsMenuItem, labelStyle: TextStyle) => {
    const subtitle = getSubtitle(subtitleKey, account) || fallbackSubtitle;
    return (
      <View style={styles.texts}>
        <BrandText style={labelStyle}>{label}</BrandText>
        {subtitle && <BrandText style={styles.subtitle}>{subtitle}</BrandText>}
      </View>
    );
  };
  const open = ({ url, subtitleKey: field, title }: DetailsMenuItem) => {
    navigator.open(`/${url}`, { field, title }).catch(logError);
  };
  return <MenuList items={menuItems} renderLabel={renderLabel} onPress={open} />;
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: 2, paddingVertical: 10 },
  subtitle: { color: palette.textSecondary, fontSize: 13 },
});
