import { keys, TLi18n } from '@src/i18n';
import { accountSelectors, editAccountData, getCustomerId } from '@src/store/account/selectors';
import { editAccount } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { ToggleSwitch } from '@src/widgets/choices/ToggleSwitch';
import { TitleText } from '@src/widgets/frame/TitleText';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

const texts = keys.notificationsComponent;

/** Whether the customer gets the retailer's e-mails. */
export function NotificationsComponent() {
  const { dispatch, getState } = useAppStore();
  const account = useSelector(accountSelectors.value);

  const save = async (signupToEmailList: boolean) => {
    const state = getState();
    const isSaved = await editAccount(dispatch, getCustomerId(state) ?? '', {
      ...editAccountData(state),
      signupToEmailList,
    });
    if (!isSaved) showFailure();
    return isSaved;
  };
  return (
    <View style={styles.content}>
      <TitleText>{TLi18n.string(texts.getNotified)}</TitleText>
      <BrandText style={styles.text}>{TLi18n.string(texts.signUp)}</BrandText>
      <View style={styles.row}>
        <BrandText style={styles.label}>{TLi18n.string(texts.signMeUp)}</BrandText>
        <ToggleSwitch
          state={account?.signupToEmailList}
          accessibilityLabel={TLi18n.string(texts.signMeUp)}
          onPress={save}
        />
      </View>
    </View>
  );
}

const separator = palette.separatorPrimary;

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  text: { fontSize: 14, lineHeight: 21 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: separator,
    borderBottomWidth: 1,
    borderBottomColor: separator,
  },
  label: { flexShrink: 1, fontFamily: fonts.ghotamBold, fontSize: 14 },
});
