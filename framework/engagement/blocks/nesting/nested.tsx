import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import { useEdition } from '@framework/engagement/blocks/edition';
import { type BlockProps, pickFeedProps } from '@framework/engagement/blocks/props';
import { keysOf } from '@framework/engagement/keys-of';
import type { BlockRecord } from '@framework/engagement/records';
import { type ComponentType, createContext, type PropsWithChildren, type ReactNode, use } from 'react';
import { insideBoxes, mergeCardStyle } from './card-style';
import { layouts, onlyIn, type SlotName } from './slots';

/** Content is trusted to hold what a block needs: if it doesn't, the block is left out. */
export type Block = ComponentType<PropsWithChildren>;

/** By the types of the records that they draw. */
export type Blocks = ReadonlyMap<string, Block>;

/** Those that may stand inside others. */
export const BlocksContext = createContext<Blocks>(new Map());

/** A place in a block for records of an editor's choice. */
export interface Slot {
  find: (type: string) => Block | undefined;
  /** Given to all blocks there, and to those inside them. */
  props: BlockProps;
  isOnSlide: boolean;
}

/**
 * The place of that name in a block with these props. The blocks there are told how much room the boxes around them
 * take, and whatever else is given. A carousel leaves its props out: its slides know their width.
 */
export function useSlot(name: SlotName, around: BlockProps = {}, given?: object): Slot {
  const blocks = use(BlocksContext);
  const never: readonly string[] = useEdition().barred[name] ?? [];
  const only: readonly string[] | undefined = onlyIn[name];
  const fits = (type: string) => (only ? only.includes(type) : !never.includes(type));
  return {
    isOnSlide: name === 'slide',
    find: (type) => (fits(type) ? blocks.get(type) : undefined),
    props: {
      ...(layouts.includes(name) && pickFeedProps(around)),
      ...given,
      // A carousel has left it free already.
      ...(name === 'slide' && { spaceBetween: undefined }),
      cardContainerStyle: mergeCardStyle(around.cardContainerStyle, around.containerStyle),
    },
  };
}

/** The place inside a card: on a slide the card takes some of the room. */
function insideCard(slot: Slot, { containerStyle }: BlockRecord): Slot {
  const { parentWidth } = slot.props;
  if (!slot.isOnSlide || !parentWidth) return slot;
  return { ...slot, props: { ...slot.props, parentWidth: insideBoxes(parentWidth, containerStyle) } };
}

/** A record of a type that doesn't fit is left out, with all that is in it. So is one that fails. */
export function drawNested(record: BlockRecord, slot: Slot, key?: string): ReactNode {
  const { private_type: type = '', private_blocks: inner, key: _, ...fields } = record;
  const Block = slot.find(type);
  return (
    Block && (
      <FailureBoundary key={key} subject={record}>
        <Block {...fields} {...slot.props}>
          {drawNestedList(inner, type === 'Card' ? insideCard(slot, record) : slot)}
        </Block>
      </FailureBoundary>
    )
  );
}

export function drawNestedList(records: readonly BlockRecord[] = [], slot: Slot): ReactNode {
  const keys = keysOf(records);
  return records.map((record, place) => drawNested(record, slot, keys[place]));
}
