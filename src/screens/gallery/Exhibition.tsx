import { fonts } from '@src/theme/fonts';
import { textStyles } from '@src/theme/styles';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import type { Exhibits } from './samples';

/** Everything below its name, to see it and to try it. Being a list, the page may hold lists. */
export function Exhibition({ exhibits }: { exhibits: Exhibits }) {
  const entries = Object.entries(exhibits);
  return (
    <FlatList
      data={entries}
      keyExtractor={([name]) => name}
      initialNumToRender={entries.length}
      contentContainerStyle={styles.page}
      renderItem={({ item: [name, states] }) => (
        <View role="region" aria-label={name} style={styles.component}>
          <Text role="heading" style={[textStyles.common, styles.name]}>
            {name}
          </Text>
          {Object.entries(states).map(([state, example]) => (
            <View key={state} role="group" aria-label={state} style={styles.state}>
              <Text style={[textStyles.common, styles.caption]}>{state}</Text>
              {example}
            </View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, gap: 36 },
  component: { gap: 16 },
  name: { fontFamily: fonts.ghotamBold, fontSize: 20 },
  state: { gap: 6 },
  caption: { fontSize: 12, color: '#666' },
});
