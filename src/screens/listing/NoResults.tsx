import { useNavigator } from '@framework/app-shell/router';
import { keys, TLi18n } from '@src/i18n';
import { palette, textStyles } from '@src/theme';
import { StyleSheet, Text, View } from 'react-native';
import { RoundButton } from './RoundButton';

/** Stands in the place of the products of a listing that has none. */
export function NoResults() {
  const navigator = useNavigator();
  return (
    <View style={styles.container}>
      <Text role="status" style={styles.text}>
        {TLi18n.string(keys.pagination.showing, { count: 0, total: 0 })}
      </Text>
      <RoundButton text={TLi18n.string(keys.pip.goBack)} onPress={() => navigator.pop()} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', marginTop: 64 },
  text: { ...textStyles.common, color: palette.textSecondary, fontSize: 15, lineHeight: 21.75 },
});
