/*
 * Shows a value as indented JSON in a modal that is open unless the value is undefined, so null or
 * an empty list opens it too. It keeps no state: the owner has to reset the value in onClose.
 */
import { Button } from '@framework/components/buttons/Button';
import { Modal } from '@platform/Modal';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** Over everything, for as long as there is something to read. */
export const DataWindow = ({ data, onClose }: { data: unknown; onClose: () => void }) => (
  <Modal visible={data !== undefined} onRequestClose={onClose}>
    <SafeAreaView style={styles.window}>
      <ScrollView>
        <Text selectable>{JSON.stringify(data, null, 2)}</Text>
      </ScrollView>
      <Button color="secondary" size="large" title="OK" onPress={onClose} />
    </SafeAreaView>
  </Modal>
);

const styles = StyleSheet.create({ window: { flex: 1, padding: 16, gap: 16 } });
