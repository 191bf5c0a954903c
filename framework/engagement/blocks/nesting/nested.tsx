import { keyOf } from '@framework/components/key-of';
import { useEdition } from '@framework/engagement/blocks/edition';
import type { BlockRecord } from '@framework/engagement/records';
import { type ComponentType, createContext, type PropsWithChildren, type ReactNode, use } from 'react';
import type { ViewStyle } from 'react-native';
import { mergeCardStyle } from './card-style';
import { onlyIn, type SlotName } from './slots';

/** Content is trusted to hold what a block needs: if it doesn't, its post is left out. */
export type Block = ComponentType<PropsWithChildren>;

/** By the types of the records that they draw. */
export type Blocks = ReadonlyMap<string, Block>;

/** Those that may stand inside others. */
export const BlocksContext = createContext<Blocks>(new Map());

/** A place in a block for records of an editor's choice. */
export interface Slot {
  find: (type: string) => Block | undefined;
  /** Given to all blocks there, and to those inside them. */
  props: object;
}

interface Around {
  containerStyle?: ViewStyle;
  cardContainerStyle?: ViewStyle;
}

/** The blocks there are told how much room the one around them takes, if its styles are given. */
export function useSlot(name: SlotName, around?: Around, props?: object): Slot {
  const blocks = use(BlocksContext);
  const never: readonly string[] = useEdition().barred[name] ?? [];
  const only: readonly string[] | undefined = onlyIn[name];
  const fits = (type: string) => (only ? only.includes(type) : !never.includes(type));
  const room = around && {
    cardContainerStyle: mergeCardStyle(around.cardContainerStyle, around.containerStyle),
  };
  return {
    find: (type) => (fits(type) ? blocks.get(type) : undefined),
    props: { ...props, ...room },
  };
}

/** A record of a type that doesn't fit is left out, with all that is in it. */
export function drawNested(record: BlockRecord, slot: Slot, place = 0): ReactNode {
  const { private_type: type = '', private_blocks: inner, key: _, ...fields } = record;
  const Block = slot.find(type);
  return (
    Block && (
      <Block key={keyOf(record, place)} {...fields} {...slot.props}>
        {inner?.map((one, index) => drawNested(one, slot, index))}
      </Block>
    )
  );
}
