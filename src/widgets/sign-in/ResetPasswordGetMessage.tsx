/*
 * Tells the customer which address the link went to and offers the way back to signing in. Below
 * that is a line with two faces, switched by wasSent: a confirmation at first, and an offer to
 * send the link again once the patience has run out. A successful resend brings the confirmation
 * back and starts the wait anew.
 */
import { keys, TLi18n } from '@src/i18n';
import { forgotPassword } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { Icon } from '@src/widgets/Icon';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormColumn } from './FormColumn';

const { resetPasswordSection } = keys;
const text = TLi18n.string;

/** Milliseconds that an e-mail may take. Whoever has none by then can ask for another. */
const PATIENCE = 15_000;

interface ResetPasswordGetMessageProps {
  userEmail: string;
  onBackToSignIn: () => void;
}

/** Says where the link has gone. */
export function ResetPasswordGetMessage({ userEmail, onBackToSignIn }: ResetPasswordGetMessageProps) {
  const { dispatch } = useAppStore();
  // Starts as true because this step is opened after a link has been sent.
  const [wasSent, setWasSent] = useState(true);
  useEffect(() => {
    // There is nothing to wait for while the offer to resend is showing.
    if (!wasSent) return;
    // After 15,000 milliseconds, which is 15 seconds, the confirmation gives way to the offer. The
    // cleanup stops the timer if the customer leaves earlier.
    const timer = setTimeout(() => setWasSent(false), PATIENCE);
    return () => clearTimeout(timer);
  }, [wasSent]);
  const resend = useOneAtATime(async () => {
    await forgotPassword(dispatch, userEmail);
    // Reached only when the sending has worked. After a failure wasSent stays false, so the button
    // is still there for another try. Setting it to true runs the effect again, and with it a new
    // wait of 15 seconds.
    setWasSent(true);
  });
  return (
    <FormColumn>
      <BrandText style={styles.message}>
        {text(resetPasswordSection.linkWay)}
        <BrandText style={styles.address}>{userEmail}</BrandText>
        {text(resetPasswordSection.follow)}
      </BrandText>
      <CTAButton text={text(resetPasswordSection.backToSignIn)} handleOnPress={onBackToSignIn} />
      <View style={styles.line}>
        {wasSent ? (
          <>
            <Icon icon="greenCheckmark" size={16} />
            <BrandText style={styles.sent}>{text(resetPasswordSection.emailSent)}</BrandText>
          </>
        ) : (
          <>
            <BrandText>{text(resetPasswordSection.didNotGet)}</BrandText>
            <CTAButton
              type={CTAButtonTypes.underline}
              text={text(resetPasswordSection.resendEmail)}
              handleOnPress={resend}
            />
          </>
        )}
      </View>
    </FormColumn>
  );
}

const styles = StyleSheet.create({
  message: { marginBottom: 28, fontSize: 15, lineHeight: 21, textAlign: 'center' },
  address: { fontFamily: fonts.ghotamBold },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: 55 },
  sent: { color: palette.textSuccess },
});
