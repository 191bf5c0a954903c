import type { CommerceOptionValue } from '@framework/commerce/records';
import { chosenState } from '@framework/components/chosen-state';
import { fonts, palette } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

export interface SizeSelectorProps {
  sizes: readonly CommerceOptionValue[];
  /** The `value` of the chosen size. */
  selectedSize?: string;
  onSelectSize: (size: CommerceOptionValue) => void;
  /** Sizes that are out of stock can be chosen too. */
  allowPickOOS?: boolean;
  /** Leaves out the line across a size that is out of stock. */
  disableCrossing?: boolean;
  /** Stands behind the name of a size that is out of stock. */
  optionNotAvailableHelper?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Replaces the look of a box. */
  sizeOptionStyle?: StyleProp<ViewStyle>;
  sizeOptionActiveStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Replaces the look of the chosen size's name. */
  textStyleSelected?: StyleProp<TextStyle>;
  /** Replaces the look of a box that is out of stock. */
  optionNotAvailableStyle?: StyleProp<ViewStyle>;
  /** Of a box that has been chosen and is out of stock now. */
  optionNotAvailableSelectedStyle?: StyleProp<ViewStyle>;
  optionNotAvailableLabelStyle?: StyleProp<TextStyle>;
  crossingStyle?: StyleProp<ViewStyle>;
}

/** The sizes of a product, each a button. */
export const SizeSelector = memo(function SizeSelector({
  sizes,
  selectedSize,
  onSelectSize,
  allowPickOOS = false,
  disableCrossing = false,
  optionNotAvailableHelper,
  containerStyle,
  sizeOptionStyle = styles.box,
  sizeOptionActiveStyle,
  textStyle,
  textStyleSelected = styles.chosenName,
  optionNotAvailableStyle = styles.unavailableBox,
  optionNotAvailableSelectedStyle,
  optionNotAvailableLabelStyle,
  crossingStyle,
}: SizeSelectorProps) {
  const drawSize = (size: CommerceOptionValue) => {
    const isChosen = size.value === selectedSize;
    const boxStyle = size.available
      ? isChosen && [styles.chosenBox, sizeOptionActiveStyle]
      : [optionNotAvailableStyle, isChosen && optionNotAvailableSelectedStyle];
    return (
      <Touchable
        key={size.value}
        {...chosenState(isChosen && size.available === true)}
        disabled={!size.available && !allowPickOOS}
        style={[sizeOptionStyle, boxStyle]}
        onPress={() => onSelectSize(size)}
      >
        {!size.available && !disableCrossing && <View style={[styles.crossing, crossingStyle]} />}
        <Text
          style={[
            styles.name,
            isChosen && size.available && textStyleSelected,
            textStyle,
            !size.available && optionNotAvailableLabelStyle,
          ]}
        >
          {size.name}
        </Text>
        {!size.available && optionNotAvailableHelper}
      </Touchable>
    );
  };
  return <View style={[styles.container, containerStyle]}>{sizes.map(drawSize)}</View>;
});

const styles = StyleSheet.create({
  // The outer boxes stand in line with what is above and below.
  container: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -5, marginBottom: -12 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 76,
    minHeight: 50,
    marginHorizontal: 5,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: palette.separatorSecondary,
  },
  chosenBox: { borderWidth: 2, borderColor: palette.buttonPrimary },
  unavailableBox: { backgroundColor: 'rgba(169, 169, 169, 0.2)' },
  crossing: {
    position: 'absolute',
    width: 87,
    height: 1,
    backgroundColor: palette.separatorSecondary,
    transform: [{ rotate: '-32deg' }],
  },
  name: {
    color: palette.textSecondary,
    fontFamily: fonts.bebasNeue,
    fontSize: 18,
    lineHeight: 21.6,
    letterSpacing: 1,
    textAlign: 'center',
  },
  chosenName: { color: '#000', fontFamily: fonts.ghotamBold },
});
