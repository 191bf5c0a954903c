import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { StyleSheet, Text, View } from 'react-native';
import { BubbleTextWrapper } from './BubbleTextWrapper';
import { RoundButton } from './RoundButton';

interface PipApiErrorProps {
  text?: string;
  retry: () => void;
}

/** Stands in the place of a listing that couldn't be loaded. */
export const PipApiError = ({ text = TLi18n.string(keys.pip.apiError), retry }: PipApiErrorProps) => (
  <View style={styles.container}>
    <BubbleTextWrapper color={palette.black} stroke={1}>
      <Text style={styles.letters}>{TLi18n.string(keys.pip.oops)}</Text>
    </BubbleTextWrapper>
    <Text role="alert" style={styles.text}>
      {text}
    </Text>
    <RoundButton text={TLi18n.string(keys.pip.retry)} onPress={retry} />
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 39 },
  letters: {
    color: palette.white,
    fontFamily: fonts.bebasNeue,
    fontSize: 105,
    lineHeight: 126,
    textTransform: 'uppercase',
  },
  text: { ...textStyles.common, fontSize: 14, lineHeight: 24.36, textAlign: 'center' },
});
