import type { BlockEdition } from '@framework/engagement/blocks/edition';
import type { BlockRecord } from '@framework/engagement/records';
import type { ScreenProps } from './screen';

/** A block of the content as it stands in the list: it knows its place, and may be wrapped. */
export function listItem(
  record: BlockRecord,
  index: number,
  screen: ScreenProps,
  { isCounted }: Pick<BlockEdition, 'isCounted'>,
  close: () => void,
): BlockRecord {
  const { json, animate, animateScroll } = screen;
  const glides = animate || json.fullScreenCardImage;
  const item = {
    ...record,
    index,
    ...(isCounted && json.private_type === 'feed' && { position: index + 1 }),
    ...(glides && { animateIndex: index }),
    ...(glides && index > 0 && { onBack: close }),
  };
  const wrapIn = (wrapper: string) => ({
    private_type: wrapper,
    private_blocks: [item],
    animateIndex: index,
  });
  if (animateScroll) return wrapIn('WhiteInboxWrapper');
  return glides ? wrapIn('InboxWrapper') : item;
}
