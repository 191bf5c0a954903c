import type { CommerceStore } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { addressLines } from '@src/widgets/forms/address-lines';
import { StyleSheet, View } from 'react-native';
import { CTAButtonMyStore } from './CTAButtonMyStore';
import { useOpenStore } from './use-open-store';

interface StoreListItemProps {
  item: CommerceStore;
  isPreferred: boolean;
  /** Above the map, where the preferred store can only be looked at. */
  isFromStoreMapTab?: boolean;
}

export function StoreListItem({ item, isPreferred, isFromStoreMapTab = false }: StoreListItemProps) {
  const openStore = useOpenStore();
  return (
    <View role="group" aria-label={item.name} style={[styles.row, isFromStoreMapTab && styles.highRow]}>
      <View style={styles.texts}>
        <BrandText numberOfLines={1} style={styles.name}>
          {item.name}
        </BrandText>
        {addressLines(item.address, 'store').map((line) => (
          <BrandText key={line} numberOfLines={1} style={styles.line}>
            {line}
          </BrandText>
        ))}
        <CTAButton
          type={CTAButtonTypes.underline}
          text={TLi18n.string(keys.chooseYourStore.storeDetails)}
          style={styles.details}
          handleOnPress={() => openStore(item)}
        />
      </View>
      <CTAButtonMyStore storeId={item.id} isPreferred={isPreferred} isDisabled={isFromStoreMapTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16 },
  highRow: { paddingVertical: 24 },
  texts: { flex: 1 },
  name: { marginBottom: 4, color: palette.textLinkPrimary, fontFamily: fonts.ghotamMedium, fontSize: 15 },
  line: { color: palette.textSecondary, fontSize: 12, lineHeight: 18 },
  details: { alignSelf: 'flex-start', minHeight: 32 },
});
