import type { Post } from './post.ts';

/** For any screen of the builder there is a story that holds it alone, named after its id. No feed has it. */
export function embeddedPage(id: string): (Post & { id: string }) | undefined {
  const [, screenId] = /^page-(.+)$/.exec(id) ?? [];
  if (!screenId) return undefined;
  const screen = { private_type: 'BravixContent', options: { appId: '1', screenId } };
  // The arrow would lie on the screen's first words, and the bar above has one, too.
  const story = { private_type: 'story', backArrowPosition: { display: 'none' }, private_blocks: [screen] };
  return { id, title: 'A page', tags: [], place: 0, content: { private_type: 'Card', story } };
}
