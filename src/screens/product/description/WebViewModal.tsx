/*
 * Shows a web page in a modal, under a header with the page's title. Closing the header calls the
 * modal's own resolve, so no open or closed state is kept here.
 */
import { makeModal } from '@framework/app-shell/modals';
import { palette } from '@src/theme';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { WebView } from '@src/widgets/web-view/WebView';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

interface WebPage {
  title: string;
  uri: string;
}

/** A web page over the screen that has a link to it. */
export const WebViewModal = makeModal<WebPage>(({ title, uri, resolve }) => (
  <SafeAreaView style={styles.page}>
    <ModalHeader title={title} onClose={resolve} />
    <WebView uri={uri} title={title} />
  </SafeAreaView>
));

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary } });
