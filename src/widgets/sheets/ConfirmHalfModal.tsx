/*
 * Shows a title, a description and two buttons in a half-height modal. The owner decides through
 * visible whether it is open. The reject button, the header and the modal's own close request all
 * lead to onClose.
 */
import { ModalHalfScreen } from '@framework/components/ModalHalfScreen';
import { keys, TLi18n } from '@src/i18n';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/CTAButton';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { StyleSheet } from 'react-native';

interface ConfirmHalfModalProps {
  visible: boolean;
  /**
   * Runs on the accept button alone and isn't followed by onClose, so the owner has to set visible
   * to false itself. The result may be of any type, and nothing here waits for it.
   */
  onAcceptPress: () => unknown;
  /** Nothing is to happen. */
  onClose: () => void;
}

/**
 * Goes to the modal as its height and into the style as minHeight, so both change together.
 */
const HEIGHT = 375;

const texts = keys.accountPayment.deleteModal;

/** Asks before a saved payment card is deleted. */
export const ConfirmHalfModal = ({ visible, onAcceptPress, onClose }: ConfirmHalfModalProps) => (
  <ModalHalfScreen height={HEIGHT} visible={visible} containerStyle={styles.sheet} onRequestClose={onClose}>
    <ModalHeader
      title={TLi18n.string(texts.title)}
      containerStyle={styles.header}
      titleStyle={styles.title}
      onClose={onClose}
    />
    <BrandText style={styles.description}>{TLi18n.string(texts.description)}</BrandText>
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={TLi18n.string(texts.accept)}
      style={styles.button}
      handleOnPress={onAcceptPress}
    />
    <CTAButton text={TLi18n.string(texts.reject)} style={styles.button} handleOnPress={onClose} />
  </ModalHalfScreen>
);

const styles = StyleSheet.create({
  // Large texts need more room, and the buttons stand below them.
  sheet: { height: 'auto', minHeight: HEIGHT },
  header: { borderBottomWidth: 0 },
  title: { textTransform: 'uppercase' },
  description: {
    marginTop: 14,
    marginBottom: 42,
    marginHorizontal: 50,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'center',
  },
  button: { marginHorizontal: 20, marginBottom: 15 },
});
