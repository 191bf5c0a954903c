import { NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import { attempt } from '@framework/attempt';
import { pictures } from '@framework/components/pictures';
import { openLink } from '@framework/engagement/open-link';
import type { ScreenKit, ScreenProps } from '@framework/engagement/renderer/screen';
import { isWebPage } from '@framework/engagement/web-page';
import { Injector } from '@framework/injector';
import type { Options } from '@platform/navigation';
import { CLOSE_BUTTON, EngagementWebView } from './EngagementWebView';
import { registerScreen } from './register-screen';

const WEB_SCREEN = 'EngagementWebView';

registerScreen(WEB_SCREEN, EngagementWebView);

const pageOptions: Options = {
  statusBar: { style: 'dark' },
  topBar: {
    background: { color: '#f5f2ee' },
    backButton: { visible: false },
    rightButtons: [{ id: CLOSE_BUTTON, icon: pictures.close, color: '#866d4b', accessibilityLabel: 'Close' }],
  },
};

/** The app that is opened can tell by it where the link has stood. */
const marked = (link: string) => `${link}${link.includes('?') ? '&' : '?'}engagementDeeplink=true`;

/** A feed whose stories have addresses lies in an app that knows the links. */
async function followLink(link: string, { discoverPath, deepLinkMethod = 'open' }: ScreenProps) {
  if (discoverPath) await Injector.require(NAVIGATOR_TOKEN)[deepLinkMethod](link);
  else await openLink(link, { address: marked(link) });
}

/** What the builder's package does with the actions of its content, besides what every device does with them. */
export const actions: ScreenKit['actions'] = {
  'deep-link': ({ value = '' }, screen) => {
    void attempt(() => followLink(value, screen));
  },
  'blog-url': (action, { navigator }) => {
    if (!isWebPage(action.value)) return;
    const passProps = { actions: action, isBlog: true, backButton: true };
    const options = { topBar: { visible: false } };
    void attempt(() => navigator?.push({ component: { name: WEB_SCREEN, options, passProps } }));
  },
  'web-url': (action, { navigator }) => {
    if (!isWebPage(action.value)) return;
    const component = { name: WEB_SCREEN, options: pageOptions, passProps: { actions: action } };
    // In a stack, or it had no bar.
    void attempt(() => navigator?.showModal({ stack: { children: [{ component }] } }));
  },
};
