import { button, heading, quietButton, text, view } from '../members.ts';
import type { Page } from '../page.ts';

/** Other pages ask it in a modal, which the answers close. */
export const page: Page = {
  path: '/demo/zones/question',
  name: 'A question',
  root: { scroll: false, contentContainerStyle: { backgroundColor: '#FFDFD7' } },
  parts: [
    view(
      { flex: 1, justifyContent: 'center', padding: 32, gap: 16 },
      text('headline', 'Did you train today?', heading),
      text('text', 'Ten minutes on the mat count, too.'),
      view(
        { gap: 12, paddingTop: 16 },
        button('ModalResolveTrigger', 'Yes, I did', { payload: 'yes' }),
        quietButton('ModalRejectTrigger', 'Not yet'),
      ),
    ),
  ],
};
