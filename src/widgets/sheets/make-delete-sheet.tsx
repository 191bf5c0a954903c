/*
 * Builds a confirmation sheet around a title, a description and two buttons, and lets `makeSheet`
 * turn it into a modal that can be awaited. The accept button resolves with true, while the reject
 * button, the header's close and the half screen's own close request all reject. A caller
 * therefore has to catch the rejection as an ordinary "no", not as a failure. The texts and styles
 * are bound when the sheet is made, not when it is shown.
 */
import { ModalHalfScreen } from '@framework/components/layers/ModalHalfScreen';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { makeSheet } from './make-sheet';

interface DeleteTexts {
  title: string;
  description: string;
  accept: string;
  reject: string;
}

/**
 * Each of these follows the sheet's own style in its list, so it overrides single values and
 * leaves the others standing.
 */
interface DeleteStyles {
  sheet?: StyleProp<ViewStyle>;
  accept?: StyleProp<ViewStyle>;
  acceptText?: StyleProp<TextStyle>;
}

/**
 * Serves both as the half screen's `height` and as the least height in `styles.sheet`, so a change
 * here keeps the two equal.
 */
const HEIGHT = 375;

/** Makes a sheet that asks before something is deleted. It resolves when the shopper agrees, else it rejects. */
export const makeDeleteSheet = (texts: DeleteTexts, look: DeleteStyles = {}) =>
  makeSheet<object, true>(({ resolve, reject }) => (
    <ModalHalfScreen
      visible
      height={HEIGHT}
      containerStyle={[styles.sheet, look.sheet]}
      onRequestClose={reject}
    >
      <ModalHeader
        title={texts.title}
        containerStyle={styles.header}
        titleStyle={styles.title}
        onClose={reject}
      />
      <BrandText style={styles.description}>{texts.description}</BrandText>
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={texts.accept}
        style={[styles.button, look.accept]}
        styleText={look.acceptText}
        handleOnPress={() => resolve(true)}
      />
      <CTAButton text={texts.reject} style={styles.button} handleOnPress={reject} />
    </ModalHalfScreen>
  ));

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
