import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Image, InputAccessoryView, Keyboard, StyleSheet, Text, View } from 'react-native';
import type { KeyboardAccessoryProps } from './KeyboardAccessory';

interface ArrowProps {
  label: string;
  isUp?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

const Arrow = ({ label, isUp = false, disabled = false, onPress }: ArrowProps) => (
  <Touchable reach={10} aria-label={label} disabled={disabled} onPress={onPress}>
    <Image
      source={assetsImages.arrowDown}
      tintColor={disabled ? palette.iconInactive : palette.accessoryBlue}
      style={isUp && styles.up}
    />
  </Touchable>
);

/** Leads through the fields of a form from above the keyboard. Where the arrows go is the form's business. */
export const KeyboardAccessory = ({
  id,
  onLeftArrowPress,
  isLeftArrowDisabled,
  onRightArrowPress,
  isRightArrowDisabled,
}: KeyboardAccessoryProps) => (
  <InputAccessoryView nativeID={id}>
    <View style={styles.bar}>
      <View style={styles.arrows}>
        <Arrow
          isUp
          label={TLi18n.string(keys.tessel.multiCarousel.prevBtn)}
          disabled={isLeftArrowDisabled}
          onPress={onLeftArrowPress}
        />
        <Arrow
          label={TLi18n.string(keys.tessel.multiCarousel.nextBtn)}
          disabled={isRightArrowDisabled}
          onPress={onRightArrowPress}
        />
      </View>
      <Touchable reach={10} onPress={Keyboard.dismiss}>
        <Text style={styles.done}>{TLi18n.string(keys.joinNowForm.done)}</Text>
      </Touchable>
    </View>
  </InputAccessoryView>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 45,
    paddingHorizontal: 15,
    backgroundColor: palette.white,
  },
  arrows: { flexDirection: 'row', gap: 15 },
  up: { transform: [{ rotate: '180deg' }] },
  done: { color: palette.accessoryBlue, fontFamily: fonts.ghotamBold },
});
