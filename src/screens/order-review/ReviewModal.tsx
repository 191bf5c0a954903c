import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { keyboardShouldPersistTaps } from '@src/widgets/forms/form-options';
import { ChoiceSheet } from '@src/widgets/refine/ChoiceSheet';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface ReviewModalProps {
  title: string;
  onClose: () => void;
  onDone: () => void;
  children?: ReactNode;
}

/** The frame of the modals in which a part of the order is changed. */
export const ReviewModal = ({ title, onClose, onDone, children }: ReviewModalProps) => (
  <ChoiceSheet
    title={title}
    titleStyle={styles.title}
    onClose={onClose}
    apply={{ text: TLi18n.string(keys.checkout.done), onPress: onDone }}
  >
    <ScrollView {...keyboardShouldPersistTaps} style={styles.body}>
      {children}
    </ScrollView>
  </ChoiceSheet>
);

const styles = StyleSheet.create({
  title: { fontFamily: fonts.ghotamMedium, fontSize: 16 },
  // A list begins with a rule of its own, which comes to lie on that of the header.
  body: { marginTop: -1 },
});
