import { accountSelectors } from '@src/store/account/selectors';
import { useKnownAccount } from '@src/store/account/use-known-account';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { useOpen } from '@src/widgets/frame/use-open';
import { MenuList } from '@src/widgets/MenuList';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { useSelector } from 'react-redux';
import { type DetailsMenuItem, getSubtitle, menuItems } from './details-menu';

/** What the shop knows of the customer, and where each of it can be changed. */
export function AccountDetails() {
  const open = useOpen();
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
  return (
    <MenuList
      items={menuItems}
      renderLabel={renderLabel}
      onPress={({ url, subtitleKey: field, title }) => open(url, { field, title })}
    />
  );
}

const styles = StyleSheet.create({
  texts: { flexShrink: 1, gap: 2, paddingVertical: 10 },
  subtitle: { color: palette.textSecondary, fontSize: 13 },
});
