import type { CommerceStore } from '@framework/commerce/records';
import { openUrl } from '@platform/links';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { addressLines } from '@src/widgets/forms/address-lines';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { directionsUrl } from './directions-url';
import { StoreHoursAccordion } from './StoreHoursAccordion';
import { StoreMap } from './StoreMap';

const texts = keys.storeDetails;

/** Where a store is, and how and when to reach it. */
export function StoreDetails({ store }: { store: CommerceStore }) {
  const { name, address, storeHours } = store;
  const openMapNavigation = async () => {
    const url = directionsUrl(store, Platform.OS);
    if (url) await openUrl(url);
  };
  const openDialer = async () => {
    if (address.phone) await openUrl(`tel:${address.phone}`);
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.location}>
        <View style={styles.map}>
          <StoreMap store={store} />
        </View>
        <View style={styles.row}>
          <View style={styles.texts}>
            <BrandText style={styles.name}>{name}</BrandText>
            {addressLines(address, 'store').map((line) => (
              <BrandText key={line} style={styles.line}>
                {line}
              </BrandText>
            ))}
          </View>
          <CTAButton
            {...pill}
            text={TLi18n.string(texts.directions)}
            leftIcon={assetsImages.navigationBlack}
            style={styles.directions}
            handleOnPress={openMapNavigation}
          />
        </View>
      </View>
      <View style={[styles.row, styles.phone]}>
        <BrandText style={styles.number}>{address.phone}</BrandText>
        <CTAButton
          {...pill}
          text={TLi18n.string(texts.call)}
          leftIcon={assetsImages.phoneOutlineBlack}
          style={styles.call}
          handleOnPress={openDialer}
        />
      </View>
      {storeHours && <StoreHoursAccordion storeHours={storeHours} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 12 },
  location: {
    gap: 32.5,
    paddingHorizontal: 18,
    paddingBottom: 18,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  map: { height: 180 },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 },
  texts: { flex: 1 },
  name: { marginBottom: 19, color: palette.textLinkPrimary, fontFamily: fonts.ghotamMedium, fontSize: 15 },
  line: { color: palette.textSecondary, fontSize: 14, lineHeight: 20 },
  phone: {
    alignItems: 'center',
    minHeight: 80,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  number: { flexShrink: 1, fontFamily: fonts.ghotamMedium, fontSize: 15 },
  directions: { width: 153, minHeight: 42, borderRadius: 50 },
  call: { width: 120, minHeight: 40, borderRadius: 50 },
  icon: { width: 13, height: 13 },
  label: { fontFamily: fonts.ghotamMedium, fontSize: 16, letterSpacing: 0, textTransform: 'none' },
});

const pill = { type: CTAButtonTypes.secondary, leftIconStyles: styles.icon, styleText: styles.label };
