import { RadioButtonLine, type RadioButtonLineProps } from '@framework/components/selector/RadioButtonLine';
import { assetsImages, type ImageName, palette, textStyles } from '@src/theme';
import { Image, type ImageStyle, StyleSheet, View } from 'react-native';
import { RadioButton } from './RadioButton';

const logos: { [image: string]: { pictures: ImageName[]; size: ImageStyle } | undefined } = {
  apple: { pictures: ['applePay'], size: { width: 42, height: 20 } },
  paypal: { pictures: ['fillPaypal'], size: { width: 68, height: 18 } },
  card: { pictures: ['masterCard', 'amexCard', 'visaCard'], size: { width: 32, height: 21 } },
};

interface DigitalPaymentProps<Id> extends Omit<RadioButtonLineProps, 'label' | 'renderMark' | 'onPress'> {
  id: Id;
  /** Whose logos stand beside the mark: "apple", "paypal" or "card". */
  image?: string;
  onPress: (id: Id) => void;
}

/** A row with a radio mark: a way to pay, an order of a list. */
export const DigitalPayment = <Id,>({
  id,
  image = '',
  active = false,
  onPress,
  styleContainer,
  styleText,
  ...line
}: DigitalPaymentProps<Id>) => (
  <RadioButtonLine
    {...line}
    active={active}
    label={
      <View style={styles.logos}>
        {logos[image]?.pictures.map((name) => (
          <Image key={name} source={assetsImages[name]} resizeMode="contain" style={logos[image]?.size} />
        ))}
      </View>
    }
    renderMark={() => <RadioButton active={active} />}
    styleContainer={[styles.row, styleContainer]}
    styleText={[textStyles.common, styleText]}
    onPress={() => onPress(id)}
  />
);

const styles = StyleSheet.create({
  row: { borderBottomColor: palette.separatorPrimary },
  logos: { flexDirection: 'row', gap: 5 },
});
