import { makeModal } from '@framework/app-shell/modals';
import { palette, textStyles } from '@src/theme';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ModalHeader } from './frame/ModalHeader';

/** Holds the place of a modal that is still to be built: it can only be closed. */
export const upcomingModal = <Result,>(title: string) =>
  makeModal<object, Result>(({ reject }) => (
    <SafeAreaView style={styles.page}>
      <ModalHeader title={title} onClose={reject} />
      <Text style={[textStyles.common, styles.text]}>This page is still to be built.</Text>
    </SafeAreaView>
  ));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  text: { margin: 20, textAlign: 'center' },
});
