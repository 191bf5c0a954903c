import type { CommercePaymentCard } from '@framework/commerce/records';
import { chosenState } from '@framework/components/chosen-state';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { RadioButton } from '@src/widgets/choices/RadioButton';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface CreditCardProps {
  /** Stands before the last digits. Without it, neither is shown. */
  title?: string;
  card: CommercePaymentCard;
  expiryFormat: 'M/YY' | 'M/YYYY';
  /** Makes the row one to choose, with a mark. */
  onPress?: () => void;
  active?: boolean;
  /** Buttons below the card. */
  children?: ReactNode;
}

const texts = keys.paymentMethodComponent;

function formatExpiry({ expirationMonth, expirationYear }: CommercePaymentCard, format: 'M/YY' | 'M/YYYY') {
  const year = String(expirationYear || '').slice(format === 'M/YY' ? -2 : 0);
  return `${expirationMonth || ''}${TLi18n.string(texts.separator)}${year}`;
}

/** A saved payment card. */
export function CreditCard({
  title,
  card,
  expiryFormat,
  onPress,
  active = false,
  children,
}: CreditCardProps) {
  const { numberLastDigits, holder } = card;
  const number = numberLastDigits && `${TLi18n.string(texts.dots)}${numberLastDigits}`;
  const details = (
    <View style={styles.details}>
      {title && <BrandText style={styles.title}>{[title, number].join('')}</BrandText>}
      <BrandText style={styles.line}>{holder}</BrandText>
      <BrandText style={styles.line}>
        {[TLi18n.string(keys.creditCard.expires), formatExpiry(card, expiryFormat)].join(' ')}
      </BrandText>
    </View>
  );
  return (
    <View style={styles.row}>
      {onPress ? (
        <Touchable {...chosenState(active)} style={styles.choice} onPress={onPress}>
          {details}
          <RadioButton active={active} />
        </Touchable>
      ) : (
        details
      )}
      {children && <View style={styles.buttons}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 17,
    paddingLeft: 20,
    paddingRight: 18,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  details: { flexShrink: 1 },
  title: { marginBottom: 3, fontFamily: fonts.ghotamMedium, fontSize: 15 },
  line: { color: palette.textSecondary, fontSize: 14, lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 18 },
});
