import { INK, looks, text, trigger, view } from '../members.ts';
import type { Page, Part } from '../page.ts';

const answer = (type: string, name: string, props: object, style: object, color: string): Part =>
  trigger(
    type,
    name,
    {
      ...props,
      style: {
        height: 52,
        borderRadius: 26,
        borderWidth: 1,
        borderColor: INK,
        justifyContent: 'center',
        ...style,
      },
    },
    text('label', name, { style: { ...looks.label, color, textAlign: 'center' } }),
  );

/** Other pages ask it in a modal, which the answers close. */
export const page: Page = {
  path: '/demo/zones/question',
  name: 'A question',
  root: { scroll: false, contentContainerStyle: { backgroundColor: '#FFDFD7' } },
  parts: [
    view(
      { flex: 1, justifyContent: 'center', padding: 32, gap: 16 },
      text('headline', 'Did you train today?', { role: 'heading' }),
      text('text', 'Ten minutes on the mat count, too.'),
      view(
        { gap: 12, paddingTop: 16 },
        answer('ModalResolveTrigger', 'Yes, I did', { payload: 'yes' }, { backgroundColor: INK }, 'white'),
        answer('ModalRejectTrigger', 'Not yet', {}, {}, INK),
      ),
    ),
  ],
};
