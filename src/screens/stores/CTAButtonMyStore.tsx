import { keys, TLi18n } from '@src/i18n';
import { isSignedIn } from '@src/store/account/is-signed-in';
import { editAccountData, getCustomerId } from '@src/store/account/selectors';
import {
  editAccount,
  fetchAccount,
  fetchPreferredStore,
  removePreferredStore,
} from '@src/store/account/thunks';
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

  const save = async (): Promise<boolean> => {
    // The customer may be faster than their record.
    const customerId = getCustomerId(getState()) ?? (await fetchAccount(dispatch))?.customerId;
    if (!customerId) return false;
    const details = { ...editAccountData(getState()), c_mystore: storeId };
    return (await editAccount(dispatch, customerId, details)) && fetchPreferredStore(dispatch, storeId);
  };
  const setPreferredStore = async () => {
    setSaving(true);
    if ((await isSignedIn(getState())) && !(await save())) showFailure();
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
