import type { Post } from './post.ts';

/** For any screen of the builder there is a story that holds it alone, named after its id. No feed has it. */
export function embeddedPage(id: string): (Post & { id: string }) | undefined {
  const [, screenId] = /^page-(.+)$/.exec(id) ?? [];
  if (!screenId) return undefined;
  const screen = { private_type: 'BravixContent', options: { appId: '1', screenId } };
  const story = { private_type: 'story', backArrowPosition: { top: 0 }, private_blocks: [screen] };
  return { id, title: 'A page', tags: [], place: 0, content: { private_type: 'Card', story } };
}
