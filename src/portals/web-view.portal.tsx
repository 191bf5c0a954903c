import { makeScreen, useRouteData, useRouteParams, useRouteQuery } from '@framework/app-shell/router';
import { pop } from '@platform/navigation';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { noop } from '@src/common/views';
import { useNavButtonPressedEffect } from '@src/widgets/frame/screen-effects';
import { goBackActionButton } from '@src/widgets/frame/top-bar-buttons';
import { helpPagePath, helpPageTitle } from '@src/widgets/web-view/help-pages';
import { WebView as Page } from '@src/widgets/web-view/WebView';

/** A link can hold a secret of its receiver, such as the key to a new password, or a password before the host. */
function withoutSecrets(address?: string) {
  if (!address || !URL.canParse(address)) return address?.replace(/[?#].*$/s, '');
  const { protocol, host, pathname } = new URL(address);
  return `${protocol}//${host}${pathname}`;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * A web page as a screen. Its opener names a full address in the query, or a path on the storefront in the data,
 * which may also hold another way back.
 */
export const WebView = makeScreen(
  function WebView({ componentId }) {
    const query = useRouteQuery();
    const data = useRouteData();
    const { helpId } = useRouteParams();
    const uri = textOf(query.uri);
    // Who comes by a link brings the name of the page alone.
    const internalUri = textOf(data.uri) ?? (helpId && helpPagePath(helpId));
    useScreenTrack({
      screenName: screenLabels.webView,
      extraParams: { web_view_url: withoutSecrets(uri ?? internalUri) },
    });
    useNavButtonPressedEffect(() => {
      if (data.backButtonOverride) data.backButtonOverride(componentId);
      else pop(componentId).catch(noop);
    }, [componentId]);
    // Anybody can make a link, with any title.
    const namesHost = uri !== undefined && !data.isOwnLink;
    const title = textOf(data.title) || helpPageTitle(helpId ?? '') || undefined;
    return <Page uri={uri} internalUri={internalUri} namesHost={namesHost} title={title} />;
  },
  { buttons: { leftButtons: goBackActionButton } },
);
