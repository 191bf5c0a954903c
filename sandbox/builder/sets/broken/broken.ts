import { brokenScripts } from '../../broken-scripts.ts';
import { member } from '../../members.ts';
import type { Page } from '../../page.ts';
import { stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/demo/broken',
  name: 'What holds',
  about: 'Most of this page is broken, and nobody notices.',
  parts: [
    stack({ padding: 20 }, words('Headline', 'The first line stands', { isHeading: true })),
    ...['NobodyKnowsV1', ...Object.keys(brokenScripts)].map((type) => ({ type })),
    member('SerializableWebView', {
      targetUrl: '/web-pages/stranger',
      injectionPayload: "parent.document.title = 'Taken over'",
      accessibilityLabel: 'A page that a stranger has written in',
      style: { height: 200 },
    }),
    member('SerializableWebView', { targetUrl: 'https://', style: { height: 200 } }),
    stack({ padding: 20 }, words('Text', 'The last line stands')),
  ],
};
