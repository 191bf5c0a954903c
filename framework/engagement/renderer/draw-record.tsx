import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import type { Blocks } from '@framework/engagement/blocks/nesting/nested';
import type { FeedProps } from '@framework/engagement/blocks/props';
import { keysOf } from '@framework/engagement/keys-of';
import type { BlockRecord, StoryGradient } from '@framework/engagement/records';
import { withoutUndefined } from '@framework/without-undefined';
import type { ReactElement } from 'react';

/** What a screen hands to the blocks that it draws. */
export interface Drawing {
  blocks: Blocks;
  /** Id and title of the post, on the screen of a single one. */
  id?: string;
  name?: string;
  keepsOwnNames: boolean;
  feedProps: FeedProps;
  discoverPath?: string;
  storyGradient?: StoryGradient;
}

/**
 * A record with all that is in it. One of an unknown type is left out, and so is one that fails, until its `source`
 * comes anew; what stands beside it is drawn.
 */
export function drawRecord(
  record: BlockRecord,
  drawing: Drawing,
  key: string,
  source = record,
): ReactElement | null {
  const { private_type: type = '', private_blocks: inner, key: _, ...fields } = record;
  const { blocks, id, feedProps, discoverPath, storyGradient } = drawing;
  const Block = blocks.get(type);
  if (!Block) return null;
  const names = [drawing.name, fields.name];
  const name = (drawing.keepsOwnNames ? names.toReversed() : names).find(Boolean);
  const post = withoutUndefined({ postId: fields.postId ?? id ?? fields.id, name });
  const inherited = drawing.keepsOwnNames ? {} : post;
  const screen = withoutUndefined({
    ...feedProps,
    discoverPath,
    storyGradient: fields.story && storyGradient,
  });
  const room = type === 'Card' && { cardContainerStyle: fields.containerStyle };
  return (
    <FailureBoundary key={key} subject={source}>
      <Block {...withoutUndefined({ id })} {...fields} {...screen} {...post}>
        {drawRecords(inner, drawing, (child) => ({ ...inherited, ...child, ...room }))}
      </Block>
    </FailureBoundary>
  );
}

/** All records of a list, each with what is given to it there. */
export function drawRecords(
  records: readonly BlockRecord[] = [],
  drawing: Drawing,
  complete: (record: BlockRecord) => BlockRecord,
) {
  const keys = keysOf(records);
  return records.map((record, place) => drawRecord(complete(record), drawing, keys[place] ?? '', record));
}
