import { chosenState } from '@framework/components/chosen-state';
import { GiftCardPriceButtons } from '@src/common/constants';
import { getStoreCurrencyCode } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { StyleSheet, View } from 'react-native';
import { type Denomination, getAmount } from './denomination';

interface DenominationPickerProps {
  value: Denomination;
  onChange: (denomination: Denomination) => void;
}

const { denominations, customDemonication, otherInputPlaceholder } = keys.giftCard;

/** Four amounts to choose from, and a field for any other. */
export function DenominationPicker({ value, onChange }: DenominationPickerProps) {
  const inputs = useFormInputs('customPrice');
  const typed = 'typed' in value ? value.typed : '';
  return (
    <View>
      <BrandText style={styles.amount}>
        {TLi18n.string(denominations, { sum: getAmount(value).toFixed(2), currency: getStoreCurrencyCode() })}
      </BrandText>
      <View style={styles.buttons}>
        {GiftCardPriceButtons.map((button) => (
          <Touchable
            key={button.id}
            {...chosenState(button === value)}
            style={[styles.button, button === value && styles.chosenButton]}
            onPress={() => onChange(button)}
          >
            <BrandText>{button.title}</BrandText>
          </Touchable>
        ))}
      </View>
      <FormTextInput
        overwriteHandleChange
        formFieldName="customPrice"
        // This keyboard has no key that closes it, but the bar above has.
        keyboardType="decimal-pad"
        inputs={inputs}
        title={TLi18n.string(customDemonication)}
        placeholder={TLi18n.string(otherInputPlaceholder)}
        value={typed}
        onChangeText={(text) => onChange({ typed: text })}
        textInputStyles={!typed && styles.placeholder}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { marginBottom: 12, fontSize: 15, fontWeight: '500' },
  buttons: { flexDirection: 'row', gap: 10, marginBottom: 28 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 50,
    borderWidth: 1,
    borderColor: palette.borderLight,
  },
  // So small that all of it can be read.
  placeholder: { fontSize: 11.5, letterSpacing: -0.3 },
  chosenButton: { borderWidth: 2, borderColor: palette.textLinkPrimary },
});
