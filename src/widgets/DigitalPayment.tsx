/*
 * Draws one pressable row: a text, logos looked up by name, and a radio mark at the end. It keeps
 * no state; the owner says through active whether the row is chosen and learns of a press through
 * onPress, which gets the row's id back. The same flag feeds the touchable's props, the text style
 * and the mark, so the three agree.
 */
import { chosenState } from '@framework/components/chosen-state';
import { assetsImages, type ImageName, palette, textStyles } from '@src/theme';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { RadioButton } from './RadioButton';
import { Touchable } from './Touchable';

/**
 * The undefined in the type makes the compiler demand optional access below, as image can be any
 * string: a name without an entry draws no logos. The size holds for each picture, so card takes 3
 * * 32 plus two gaps of 5, 106 points in width.
 */
const logos: { [image: string]: { pictures: ImageName[]; size: ImageStyle } | undefined } = {
  apple: { pictures: ['applePay'], size: { width: 42, height: 20 } },
  paypal: { pictures: ['fillPaypal'], size: { width: 68, height: 18 } },
  card: { pictures: ['masterCard', 'amexCard', 'visaCard'], size: { width: 32, height: 21 } },
};

interface DigitalPaymentProps<Id> {
  id: Id;
  text?: string;
  /** Whose logos stand beside the mark: "apple", "paypal" or "card". */
  image?: string;
  active?: boolean;
  onPress: (id: Id) => void;
  disabled?: boolean;
  activeOpacity?: number;
  styleContainer?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  /**
   * Comes last in the style array, so while the row is active it wins over styleText.
   */
  styleTextActive?: StyleProp<TextStyle>;
}

/** A row with a radio mark: a way to pay, an order of a list. */
export const DigitalPayment = <Id,>({
  id,
  text,
  image = '',
  active = false,
  onPress,
  disabled,
  activeOpacity = 0,
  styleContainer,
  styleText,
  styleTextActive,
}: DigitalPaymentProps<Id>) => (
  <Touchable
    {...chosenState(active)}
    disabled={disabled}
    activeOpacity={activeOpacity}
    style={[styles.row, styleContainer]}
    onPress={() => onPress(id)}
  >
    <Text style={[styles.text, styleText, active && styleTextActive]}>{text}</Text>
    <View style={styles.logos}>
      {logos[image]?.pictures.map((name) => (
        <Image key={name} source={assetsImages[name]} resizeMode="contain" style={logos[image]?.size} />
      ))}
    </View>
    <RadioButton active={active} styleContainer={styles.mark} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 25,
    paddingLeft: 20,
    paddingRight: 18,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  text: { ...textStyles.common, flex: 1, fontSize: 15, lineHeight: 30, textTransform: 'capitalize' },
  logos: { flexDirection: 'row', gap: 5 },
  mark: { marginLeft: 15 },
});
