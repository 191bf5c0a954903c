import { Form } from '@platform/form';
import { GiftCardPriceButtons } from '@src/common/constants';
import { keys, TLi18n } from '@src/i18n';
import { cartSelectors } from '@src/store/cart/selectors';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useForm } from '@src/widgets/forms/use-form';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { Icon } from '@src/widgets/Icon';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { DenominationPicker } from './DenominationPicker';
import type { Denomination } from './denomination';
import { GiftCardForm } from './GiftCardForm';
import { KindPicker } from './KindPicker';
import { type GiftCardKind, giftCardKinds } from './kinds';
import { newRecipient, recipientSchema } from './recipient';
import { useGiftCardAdd } from './use-gift-card-add';

interface BuyGiftCardProps {
  /** Begins with the card that is sent by post. */
  isPhysicalGiftCard: boolean;
}

const text = TLi18n.string;
const { giftCard, button } = keys;

/** Sells gift cards. What is filled in stays for the next one. */
export function BuyGiftCard({ isPhysicalGiftCard }: BuyGiftCardProps) {
  const isLimitReached = useSelector(cartSelectors.giftCertificateItemLimit);
  const [kind, setKind] = useState<GiftCardKind>(isPhysicalGiftCard ? 'physical' : 'digital');
  const [denomination, setDenomination] = useState<Denomination>(GiftCardPriceButtons[0]);
  const [message, setMessage] = useState('');
  const { addDigital, addPhysical, isAdding } = useGiftCardAdd(denomination);
  const form = useForm({
    initialValues: newRecipient(),
    schema: recipientSchema,
    validateOnSubmitOnly: true,
    onSubmit: addDigital,
  });
  const submit = kind === 'digital' ? form.submitForm : () => addPhysical(message);
  const { picture, notice, delivery } = giftCardKinds[kind];
  return (
    <ScreenWrapper scroll>
      <Image source={picture} style={styles.picture} />
      <View style={styles.content}>
        <KindPicker selected={kind} onSelect={setKind} />
        {isLimitReached ? (
          <View style={styles.warning}>
            <Icon icon="warning" />
            <BrandText style={styles.warningText}>{text(giftCard.warning)}</BrandText>
          </View>
        ) : (
          <Form onSubmit={submit}>
            <View style={styles.notice}>
              <BrandText style={styles.noticeText}>{notice}</BrandText>
              <BrandText style={styles.noticeText}>{delivery}</BrandText>
            </View>
            <DenominationPicker value={denomination} onChange={setDenomination} />
            {kind === 'digital' ? (
              <GiftCardForm form={form} />
            ) : (
              <FormTextInput
                overwriteHandleChange
                formFieldName="physicalPersonMessage"
                title={text(giftCard.personalMessage)}
                value={message}
                onChangeText={setMessage}
                returnKeyType="done"
              />
            )}
          </Form>
        )}
        <CTAButton
          text={text(button.addToBag)}
          disabled={isLimitReached}
          forceLoading={isAdding}
          style={isLimitReached && styles.inactiveButton}
          handleOnPress={submit}
        />
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 400 },
  content: { padding: 20 },
  notice: { marginTop: 12, marginBottom: 24 },
  noticeText: { fontSize: 14, lineHeight: 20 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12, marginBottom: 24 },
  warningText: { flexShrink: 1, color: palette.textError },
  inactiveButton: { borderColor: palette.buttonInactive, backgroundColor: palette.buttonInactive },
});
