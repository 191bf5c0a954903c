/*
 * Shows the login as a web page and checks each address it loads for an answer. A code resolves
 * the modal; an answer without one rejects it, as the close button does.
 */
import { makeModal } from '@framework/app-shell/modals';
import { WebView } from '@platform/web-view';
import { startLogin } from '@src/data/instagram';
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** The network's own login. Resolves with the code that it ends with; rejects when the shopper turns back. */
export const InstagramLogin = makeModal<object, string>(({ resolve, reject }) => {
  // Passed as an initializer, so a login starts once per opening and `url` stays paired with its
  // own `readAnswer`.
  const [{ url, readAnswer }] = useState(startLogin);
  const follow = (address: string) => {
    // Without an answer the login simply goes on. The same address may come twice, as its load
    // starts and as it ends.
    const answer = readAnswer(address);
    if (answer?.code) resolve(answer.code);
    else if (answer) reject();
  };
  return (
    <SafeAreaView style={styles.page}>
      <ModalHeader title={TLi18n.string(keys.stylesByYou.instagram)} onClose={reject} />
      <WebView url={url} onLoadStart={follow} onLoadEnd={follow} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary } });
