/*
 * Draws the given buttons in a plain container while there are at most `maxCount`, and otherwise a
 * single button that opens a sheet holding the same elements. One `isOpen` state stands behind the
 * opener, the sheet's close request and the cross in its header, all through the same `toggle`.
 */
import { useEdition } from '@framework/components/edition';
import { forgivingMemo } from '@framework/components/forgiving';
import { ModalHalfScreen, type ModalHalfScreenProps } from '@framework/components/layers/ModalHalfScreen';
import { pictures } from '@framework/components/pictures';
import { useState } from 'react';
import {
  Image,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Button, type ButtonProps } from './Button';

interface NestingButtonsProps {
  buttonsProps?: readonly ButtonProps[];
  /** More buttons than this are put behind a single one. */
  maxCount?: number;
  containerStyle?: StyleProp<ViewStyle>;
  showMoreTitle?: string;
  /**
   * Its `title` and `onPress` are replaced, and its `style` is laid over the default margin.
   */
  showMoreButtonProps?: ButtonProps;
  /**
   * Both the heading in the sheet and the sheet's accessible name.
   */
  modalTitle?: string;
  modalTitleStyle?: StyleProp<TextStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Spread last, so a `visible` or `onRequestClose` given here takes the place of the sheet's own.
   */
  modalProps?: ModalHalfScreenProps;
}

/** A row of buttons, or one that opens a sheet with them all. */
export const NestingButtons = forgivingMemo(function NestingButtons({
  buttonsProps = [],
  maxCount = 3,
  containerStyle,
  showMoreTitle,
  showMoreButtonProps,
  modalTitle,
  modalTitleStyle,
  modalContainerStyle,
  modalProps,
}: NestingButtonsProps) {
  const { i18n, keys } = useEdition();
  const [isOpen, setOpen] = useState(false);
  const toggle = () => setOpen(!isOpen);
  // Keyed by position: after a reordering, the state inside a `Button`, such as the palette it
  // keeps from its first drawing, stays with the place.
  const buttons = buttonsProps.map((button, index) => (
    <Button key={String(index)} {...button} style={[styles.button, button.style]} />
  ));
  // The hooks must stay above this return, as the count may cross the limit between two drawings.
  if (buttons.length <= maxCount) return <View style={containerStyle}>{buttons}</View>;
  return (
    <View style={containerStyle}>
      <Button
        {...showMoreButtonProps}
        title={showMoreTitle}
        style={[styles.button, showMoreButtonProps?.style]}
        onPress={toggle}
      />
      <ModalHalfScreen aria-label={modalTitle} visible={isOpen} onRequestClose={toggle} {...modalProps}>
        <ScrollView style={modalContainerStyle}>
          <View style={styles.header}>
            <Text style={[styles.title, modalTitleStyle]}>{modalTitle}</Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={i18n.string(keys.tessel.selector.close)}
              style={styles.close}
              onPress={toggle}
            >
              <Image source={pictures.close} style={styles.closeImage} />
            </TouchableOpacity>
          </View>
          {buttons}
        </ScrollView>
      </ModalHalfScreen>
    </View>
  );
});

/**
 * The cross is placed absolutely and takes no room from the centred title.
 */
const styles = StyleSheet.create({
  button: { margin: 5 },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flexGrow: 1, fontSize: 16, paddingVertical: 22, textAlign: 'center' },
  close: { position: 'absolute', right: 5 },
  closeImage: { width: 12, height: 12, margin: 10 },
});
