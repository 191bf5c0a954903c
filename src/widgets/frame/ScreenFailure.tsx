import type { FailureProps } from '@framework/app-shell/modals/FailureBoundary';
import { keys, TLi18n } from '@src/i18n';
import palette from '@src/theme/palette';
import { textStyles } from '@src/theme/styles';
import { TextButton } from '@src/widgets/buttons/TextButton';
import { StyleSheet, Text, View } from 'react-native';

/** Stands in for a screen or a modal that couldn't be loaded or drawn. */
export const ScreenFailure = ({ retry, close }: FailureProps) => (
  <View role="alert" style={styles.content}>
    <Text style={textStyles.common}>{TLi18n.string(keys.errors.generic)}</Text>
    <TextButton text={TLi18n.string(keys.pip.retry)} textStyle={textStyles.common} onPress={retry} />
    {close && (
      <TextButton
        text={TLi18n.string(keys.tessel.selector.close)}
        textStyle={textStyles.common}
        onPress={close}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
