import type { BlockAction } from '@framework/engagement/records';
import { BackArrow } from '@framework/engagement/renderer/BackArrow';
import { isWebPage } from '@framework/engagement/web-page';
import { onButtonPressed } from '@platform/navigation';
import { WebView } from '@platform/web-view';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NamedScreenProps } from './register-screen';

/** In the bar of a page that is shown as a modal. */
export const CLOSE_BUTTON = 'close';

/** What a site has around its articles, the app has in its own way. */
const hideFrameOfSite = `
  document
    .querySelectorAll('.site-header, .notice-bar, .site-footer, .site-footer__navigation')
    .forEach((part) => { part.style.display = 'none'; });
`;

interface EngagementWebViewProps extends NamedScreenProps {
  /** Its value is the address. */
  actions?: BlockAction;
  /** An article, which is shown without the frame of its site. */
  isBlog?: boolean;
  backButton?: boolean;
}

/** A page of the web that a press has led to. */
export function EngagementWebView(props: EngagementWebViewProps) {
  const { actions, isBlog = false, backButton = false, componentId, navigator } = props;
  const url = actions?.value;
  useEffect(
    () =>
      onButtonPressed({
        componentId,
        buttonId: CLOSE_BUTTON,
        run: () => void navigator.dismissModal(),
      }),
    [componentId, navigator],
  );
  return (
    <View style={styles.fill}>
      {isWebPage(url) && <WebView url={url} scriptAfterLoad={isBlog ? hideFrameOfSite : undefined} />}
      {backButton && <BackArrow onPress={() => void navigator.pop()} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
