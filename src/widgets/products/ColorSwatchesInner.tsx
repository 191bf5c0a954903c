import type { CommerceOptionValue } from '@framework/commerce/records';
import { chosenState } from '@framework/components/chosen-state';
import { areSoldOut } from '@src/common/products';
import { fontFamily, palette } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { memo } from 'react';
import { Image, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { OutOfStockAlert } from './OutOfStockAlert';

interface ColorSwatchesInnerProps {
  /** Colours that are sold out are left out of the row. */
  data: readonly CommerceOptionValue[];
  /** The `value` of the chosen colour. */
  selectedColor?: string;
  colorPress?: (color: CommerceOptionValue) => void;
  /** Keeps the row to one line of `swatchLimit` colours and is called for the others. */
  onClickPlus?: () => void;
  swatchLimit?: number;
  /** Says below the row when the chosen colour is sold out. */
  showStockAlert?: boolean;
  /** Size and shape of a swatch. */
  buttonSizes?: Pick<ViewStyle, 'width' | 'height' | 'borderRadius'>;
  containerStyle?: StyleProp<ViewStyle>;
  colorSwatchesWrapperStyle?: StyleProp<ViewStyle>;
  /** Of the ring around each swatch. */
  singleColorWrapper?: StyleProp<ViewStyle>;
  /** Of the ring around the chosen one. */
  activeColorBorderProps?: StyleProp<ViewStyle>;
  seeMoreButtonTextStyle?: StyleProp<TextStyle>;
}

/** The colours of a product, each a button. */
export const ColorSwatchesInner = memo(function ColorSwatchesInner({
  data,
  selectedColor,
  colorPress,
  onClickPlus,
  swatchLimit,
  showStockAlert = false,
  buttonSizes,
  containerStyle,
  colorSwatchesWrapperStyle,
  singleColorWrapper,
  activeColorBorderProps,
  seeMoreButtonTextStyle,
}: ColorSwatchesInnerProps) {
  const available = data.filter((color) => color.available);
  const shown = onClickPlus ? available.slice(0, swatchLimit ?? 5) : available;
  const hiddenCount = swatchLimit ? data.length - swatchLimit : 0;

  const drawColor = (color: CommerceOptionValue) => {
    const isChosen = color.value === selectedColor;
    return (
      <Touchable
        key={color.value}
        {...chosenState(isChosen)}
        aria-label={color.name}
        style={[styles.ring, singleColorWrapper, isChosen && [styles.chosenRing, activeColorBorderProps]]}
        onPress={() => colorPress?.(color)}
      >
        {typeof color.swatch === 'string' ? (
          <View style={[styles.swatch, styles.color, { backgroundColor: color.swatch }, buttonSizes]} />
        ) : (
          <Image source={color.swatch} style={[styles.swatch, buttonSizes]} />
        )}
      </Touchable>
    );
  };
  return (
    <View style={containerStyle}>
      <View style={[styles.row, !onClickPlus && styles.wrapping, colorSwatchesWrapperStyle]}>
        {shown.map(drawColor)}
        {onClickPlus && hiddenCount > 0 && (
          <Touchable reach={5} onPress={onClickPlus}>
            <Text style={[styles.more, seeMoreButtonTextStyle]}>+ {hiddenCount}</Text>
          </Touchable>
        )}
      </View>
      {showStockAlert && (
        <OutOfStockAlert
          hidden={!areSoldOut(data.filter(({ value }) => value === selectedColor))}
          style={styles.alert}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // The outer rings stand in line with what is above and below.
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -5 },
  wrapping: { flexWrap: 'wrap' },
  ring: {
    marginHorizontal: 5,
    marginVertical: 2,
    padding: 2,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: 'transparent',
  },
  chosenRing: { borderColor: palette.systemBackgroundPopover },
  swatch: {
    width: 36,
    height: 36,
    borderRadius: 100,
    backgroundColor: palette.separatorPrimary,
    overflow: 'hidden',
  },
  color: { borderWidth: 0.5, borderColor: palette.iconPrimary },
  more: { marginLeft: 5, color: palette.textSecondary, fontFamily, fontSize: 14, lineHeight: 16 },
  alert: { marginTop: 15 },
});
