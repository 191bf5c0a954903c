/*
 * Renders description HTML as native text and sends each pressed link through linkTarget, which
 * sorts it into a web page for the modal or a contact for the device.
 */
import { useModals } from '@framework/app-shell/modals';
import { HtmlView } from '@framework/components/HtmlView';
import { openUrl } from '@platform/links';
import { noop } from '@src/common/views';
import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { StyleSheet, View } from 'react-native';
import { linkTarget } from './link-target';
import { descriptionStyles, renderDescription } from './render-description';
import { WebViewModal } from './WebViewModal';

/** What the shop writes about a product. Its links open over it. */
export function ProductDescriptionComponent({ description }: { description?: string }) {
  const { showModal } = useModals();
  const follow = (address: string, title: string) => {
    // At most one of the two is set, and for an address of another kind neither is, so the press
    // does nothing.
    const { page, contact } = linkTarget(address, env.app.desktopHost[getCurrentRegion()]);
    if (page) showModal(WebViewModal, { title, uri: page }).catch(noop);
    if (contact) openUrl(contact).catch(() => showFailure());
  };
  // This return has to stay below useModals, since React needs the same hooks in each render, with
  // or without a description.
  if (!description) return null;
  return (
    <View style={styles.block}>
      <HtmlView
        html={description}
        renderElement={renderDescription}
        textStyle={descriptionStyles.body}
        onLinkPress={follow}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { margin: 20 } });
