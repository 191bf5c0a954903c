import { keys, TLi18n } from '@src/i18n';
import { editAccountData, getCustomerId } from '@src/store/account/selectors';
import { editAccount, fetchPreferredStore, removePreferredStore } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { assetsImages, palette } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

const texts = keys.chooseYourStore;

interface CTAButtonMyStoreProps {
  storeId: string;
  isPreferred: boolean;
  isDisabled: boolean;
}

/** Makes a store the customer's own, or no longer. A guest has none. */
export function CTAButtonMyStore({ storeId, isPreferred, isDisabled }: CTAButtonMyStoreProps) {
  const { dispatch, getState } = useAppStore();
  const [isSaving, setSaving] = useState(false);

  const setPreferredStore = async () => {
    const state = getState();
    const customerId = getCustomerId(state);
    if (!customerId) return;
    setSaving(true);
    const details = { ...editAccountData(state), c_mystore: storeId };
    const isSet =
      (await editAccount(dispatch, customerId, details)) && (await fetchPreferredStore(dispatch, storeId));
    if (!isSet) showFailure();
    setSaving(false);
  };
  const unsetPreferredStore = () => removePreferredStore(dispatch);

  return (
    <CTAButton
      text={TLi18n.string(isPreferred ? texts.myStore : texts.setPreferredStore)}
      leftIcon={isPreferred ? assetsImages.starWhite : undefined}
      leftIconStyles={styles.star}
      style={[styles.pill, isPreferred && styles.preferred]}
      styleText={styles.text}
      disabled={isDisabled}
      forceLoading={isSaving}
      handleOnPress={isPreferred ? unsetPreferredStore : setPreferredStore}
    />
  );
}

const styles = StyleSheet.create({
  // Keeps its size while it is busy.
  pill: { minWidth: 118, minHeight: 34, paddingHorizontal: 12, borderRadius: 100 },
  preferred: { borderColor: palette.textSuccess, backgroundColor: palette.textSuccess },
  star: { width: 15, height: 15 },
  text: { marginHorizontal: 4, fontSize: 13, lineHeight: 16 },
});
