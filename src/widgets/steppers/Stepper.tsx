import { Stepper as KitStepper } from '@framework/components/steppers/Stepper';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { IconButton } from '@src/widgets/buttons/IconButton';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface StepperProps {
  /** The number shown, whatever is pressed: a press only asks for another. */
  qty: number;
  onChange: (qty: number) => void;
  minQty?: number;
  maxQty?: number;
  /** Lowering 1 is no removal: the button keeps its minus. */
  disableDelete?: boolean;
  /** These two are told before `onChange`. */
  onDecreaseButtonPress?: (qty: number) => void;
  onIncreaseButtonPress?: (qty: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A quantity between its two buttons. */
export const Stepper = memo(function Stepper({
  qty,
  minQty = 0,
  maxQty = Number.POSITIVE_INFINITY,
  disableDelete = false,
  style,
  ...handlers
}: StepperProps) {
  const isLowest = qty <= minQty;
  const isHighest = qty >= maxQty;
  const decreaseColor = isLowest ? palette.iconInactive : palette.iconPrimary;
  return (
    <KitStepper
      {...handlers}
      count={qty}
      prefix={TLi18n.string(keys.stepper.qtyPrefix)}
      counterStyle={styles.counter}
      qtyStyle={styles.quantity}
      stepperStyle={[styles.row, style]}
      renderDecreaseButton={(_, press) => (
        <IconButton
          icon={disableDelete || qty > 1 ? 'minus' : 'delete'}
          iconProps={{ size: 15, color: decreaseColor }}
          aria-label="Decrease"
          disabled={isLowest}
          reach={0}
          style={[styles.button, { borderColor: decreaseColor }]}
          onPress={press}
        />
      )}
      renderIncreaseButton={(_, press) => (
        <IconButton
          icon="plus"
          iconProps={{ size: 15, color: palette.iconPrimary }}
          aria-label="Increase"
          disabled={isHighest}
          reach={0}
          style={[styles.button, isHighest && styles.disabled]}
          onPress={press}
        />
      )}
    />
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: 158 },
  counter: {
    ...textStyles.common,
    fontFamily: fonts.ghotamMedium,
    fontSize: 15,
    lineHeight: 19,
    letterSpacing: 0.12,
  },
  quantity: { fontFamily: fonts.ghotamBold },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 37,
    height: 37,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: palette.iconPrimary,
  },
  disabled: { opacity: 0.5 },
});
