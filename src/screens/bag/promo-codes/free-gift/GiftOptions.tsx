import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { Icon } from '@src/widgets/Icon';
import { ColorSwatchesInner } from '@src/widgets/products/ColorSwatchesInner';
import { OptionHeader } from '@src/widgets/products/OptionHeader';
import { SizeSelector } from '@src/widgets/products/SizeSelector';
import { useAnnouncement } from '@src/widgets/use-announcement';
import { StyleSheet, Text, View } from 'react-native';
import type { useGift } from './use-gift';

interface GiftOptionsProps {
  gift: ReturnType<typeof useGift>;
  onSizeChartPress: () => void;
}

/** The colours and the sizes that a gift comes in. */
export function GiftOptions({ gift, onSizeChartPress }: GiftOptionsProps) {
  const { colors, color, sizes, size, isSizeMissing, choose } = gift;
  const complaint = TLi18n.string(keys.pdp.selectSize);
  useAnnouncement(isSizeMissing ? complaint : undefined);
  return (
    <>
      {colors && colors.values.length > 0 && (
        <View style={styles.option}>
          <OptionHeader value={color?.name}>{colors.name}</OptionHeader>
          <ColorSwatchesInner data={colors.values} selectedColor={color?.value} colorPress={choose(colors)} />
        </View>
      )}
      {sizes && sizes.values.length > 1 && (
        <View style={styles.option}>
          <OptionHeader
            value={
              isSizeMissing ? (
                <Text role="alert" style={styles.missing}>
                  {complaint} <Icon icon="warning" size={16} />
                </Text>
              ) : (
                size?.name
              )
            }
            onSizeChartPress={onSizeChartPress}
          >
            <Text style={isSizeMissing && styles.missing}>{sizes.name}</Text>
          </OptionHeader>
          <SizeSelector sizes={sizes.values} selectedSize={size?.value} onSelectSize={choose(sizes)} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  option: {
    alignSelf: 'stretch',
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: palette.separatorSecondary,
  },
  missing: { color: palette.textError },
});
