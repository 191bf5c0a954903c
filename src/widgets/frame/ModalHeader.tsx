import { barStyle } from '@platform/navigation';
import { useStepBack } from '@platform/navigation/step-back';
import { getLabel } from '@src/common/views';
import { palette } from '@src/theme';
import { CloseButton } from '@src/widgets/buttons/CloseButton';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { BackArrow } from './BackArrow';
import { TitleText } from './TitleText';

interface ModalHeaderProps {
  /** The title, in one of three ways. */
  text?: string;
  children?: string;
  title?: string;
  /** Without it there is no back arrow. */
  onBack?: () => void;
  /** Without it there is no cross. */
  onClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** The head of a modal or a sheet. */
export function ModalHeader({ onBack, onClose, containerStyle, titleStyle, ...label }: ModalHeaderProps) {
  useStepBack(onBack);
  return (
    <View style={[styles.container, containerStyle]}>
      <TitleText style={[styles.title, titleStyle]}>{getLabel(label)}</TitleText>
      {onBack && <BackArrow goBack={onBack} arrowWrapperStyles={styles.back} />}
      {onClose && <CloseButton size={20} style={styles.close} onPress={onClose} />}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: barStyle.height,
    paddingTop: 20,
    paddingBottom: 19,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  // An empty title takes its line all the same. A long one leaves room for the controls.
  title: { minHeight: 24, marginHorizontal: 32 },
  // Each in the middle of the title's first line.
  back: { position: 'absolute', top: 20, left: 20 },
  close: { position: 'absolute', top: 22, right: 20 },
});
