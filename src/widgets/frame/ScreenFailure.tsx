import { keys, TLi18n } from '@src/i18n';
import { textStyles } from '@src/theme/styles';
import { Pressable, StyleSheet, Text, View } from 'react-native';

/** Stands in for a screen that couldn't be loaded or drawn. */
export function ScreenFailure({ retry }: { retry: () => void }) {
  return (
    <View role="alert" style={styles.content}>
      <Text style={textStyles.common}>{TLi18n.string(keys.errors.generic)}</Text>
      <Pressable role="button" onPress={retry}>
        <Text style={[textStyles.common, styles.retry]}>{TLi18n.string(keys.pip.retry)}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  retry: { textDecorationLine: 'underline' },
});
