import { keys, TLi18n } from '@src/i18n';
import { useKnownAccount } from '@src/store/account/use-known-account';
import { assetsImages, palette } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StoreLocatorTabs } from './StoreLocatorTabs';
import { StoreSearchInput } from './StoreSearchInput';
import { useStoreLocator } from './use-store-locator';

/** The stores around the shopper, or around a place that they type. */
export function StoreLocator() {
  const { searchByGeolocation, searchByTerm } = useStoreLocator();
  const [isTyping, setTyping] = useState(false);
  useKnownAccount();
  return (
    <>
      <View style={styles.stores}>
        <StoreLocatorTabs />
        {isTyping && <View style={styles.shade} />}
      </View>
      <CTAButton
        type={CTAButtonTypes.underline}
        text={TLi18n.string(keys.storeDetails.useCurrentLocation)}
        rightIcon={assetsImages.navigationBlack}
        rightIconStyles={styles.arrow}
        style={styles.here}
        handleOnPress={searchByGeolocation}
      />
      <StoreSearchInput submit={searchByTerm} setInputIsFocused={setTyping} />
    </>
  );
}

const styles = StyleSheet.create({
  stores: { flex: 1, zIndex: 1 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: palette.backgroundModal },
  // No higher than a finger needs: in a low window, the rest is all that the stores have.
  here: { alignSelf: 'flex-start', minHeight: 44, marginLeft: 20 },
  arrow: { width: 22.5, height: 22.5, marginLeft: 6 },
});
