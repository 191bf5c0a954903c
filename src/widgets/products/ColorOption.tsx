/*
 * Puts a heading with the option's name and the chosen value's name over a row of swatches. No
 * choice is kept here: a press hands the whole value to onChoose, and the ring moves once the
 * owner passes that value back as chosen.
 */
import type { CommerceOption, CommerceOptionValue } from '@framework/commerce/records';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ColorSwatchesInner } from './ColorSwatchesInner';
import { OptionHeader } from './OptionHeader';

export interface OptionProps {
  option: CommerceOption;
  chosen?: CommerceOptionValue;
  onChoose: (value: CommerceOptionValue) => void;
  style?: StyleProp<ViewStyle>;
}

/** Lets the shopper choose the colour of a product. */
export const ColorOption = ({ option: { name, values }, chosen, onChoose, style }: OptionProps) => (
  <View role="group" aria-label={name} style={style}>
    <OptionHeader value={chosen?.name}>{name}</OptionHeader>
    <ColorSwatchesInner data={values} selectedColor={chosen?.value} colorPress={onChoose} />
  </View>
);
