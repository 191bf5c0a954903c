/*
 * Asks for an e-mail address in a modal with a single field. The text lives in local state while
 * it is typed; Done resolves with it, and closing rejects and drops it.
 */
import { makeModal } from '@framework/app-shell/modals';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReviewModal } from './ReviewModal';

const texts = keys.contactInfoComponent;

/** Resolves with the e-mail address that the confirmation goes to. */
export const ContactInfo = makeModal<{ email?: string }, string>(({ email = '', resolve, reject }) => {
  // A draft that starts from the current address; later changes to the email input don't replace
  // what is typed.
  const [typed, setTyped] = useState(email);
  // Turns true at the first blur and never back. The error text is handed over whenever the field
  // is empty, even at the start, so this flag is what tells the field that the shopper has been
  // there.
  const [isLeft, setLeft] = useState(false);
  return (
    <ReviewModal title={TLi18n.string(texts.title)} onClose={reject} onDone={() => resolve(typed)}>
      <View style={styles.page}>
        <BrandText style={styles.description}>{TLi18n.string(texts.description)}</BrandText>
        <FormTextInput
          formFieldName="email"
          title={TLi18n.string(texts.emailLabel)}
          placeholder={TLi18n.string(texts.emailPlaceholder)}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          errorsMessage={typed ? undefined : TLi18n.string(texts.emailError)}
          touched={isLeft}
          value={typed}
          overwriteHandleChange
          onChangeText={setTyped}
          onBlur={() => setLeft(true)}
        />
      </View>
    </ReviewModal>
  );
});

const styles = StyleSheet.create({
  page: { paddingTop: 42, paddingHorizontal: 20 },
  description: {
    marginBottom: 30,
    color: '#000',
    fontFamily: fonts.ghotamBold,
    fontSize: 15,
    lineHeight: 22,
  },
});
