/*
 * Draws the content of the sandbox as it is and again with an odd change at one path, then
 * compares the texts on the screen. Those of the record around the change may vanish, those of
 * other records may not.
 */
import { withEngagement as withBuilderEngagement } from '@framework/builder-engagement/with-engagement';
import { oddChanges } from '@sandbox/odd-changes';
import { render } from '@testing-library/react-native';
import axios from 'axios';
import type { ComponentType } from 'react';
import { startFeeds } from './in-tests';
import type { BlockRecord } from './records';
import type { ScreenProps } from './renderer/screen';
import { withEngagement } from './renderer/with-engagement';

const { sandbox } = startFeeds();

/**
 * Collects the leaves at any depth, numbers and booleans included; `null` has none.
 */
const textsIn = (value: unknown): unknown[] =>
  typeof value === 'object' ? Object.values(value ?? {}).flatMap(textsIn) : [value];

/** Each post of the magazine as a feed of its own, and each story. */
async function readMagazine(): Promise<BlockRecord[]> {
  const { data } = await axios.get(`${sandbox.url}/engagement-general/v1/PublishedMessages/getForProfile/1`);
  const posts: BlockRecord[] = data.map(({ message }: { message: string }) => JSON.parse(message).content);
  // A post without a story adds an empty list, which `flat` removes.
  return posts.flatMap((post) => [{ private_type: 'feed', private_blocks: [post] }, post.story ?? []].flat());
}

test.each<[string, ComponentType<Pick<ScreenProps, 'json' | 'backButton'>>]>([
  ['the feed', withEngagement({})],
  ['the builder’s package', withBuilderEngagement(undefined)],
])('in %s, an odd field costs nothing but the record that it stands in', async (_case, Screen) => {
  jest.spyOn(console, 'error').mockReturnValue();
  jest.spyOn(console, 'warn').mockReturnValue();
  const textsOf = async (json: BlockRecord) => {
    const shown = await render(<Screen json={json} backButton />);
    const texts: unknown[] = shown.queryAllByText(/./).flatMap(({ children }) => children);
    await shown.unmount();
    return texts;
  };
  for (const { document, changed, path, oddity } of oddChanges(await readMagazine(), 40, 7)) {
    // The last index in the path marks the innermost record: `['private_blocks', 2, 'style',
    // 'width']` gives a depth of 2, and so the block at place 2. A path without an index gives -1
    // + 1 = 0, which makes the whole document the record and leaves no other texts to lose.
    const depth = path.findLastIndex((name) => typeof name === 'number') + 1;
    const record = path.slice(0, depth).reduce<unknown>((value, name) => Object(value)[name], document);
    const own = textsIn(record);
    // A text that also occurs in the changed record is left out, since the screen doesn't tell
    // which of the two it shows.
    const others = textsIn(document).filter((text) => !own.includes(text));
    const before = (await textsOf(document)).filter((text) => others.includes(text));
    const after = await textsOf(changed);
    const lost = before.filter((text) => !after.includes(text));
    // The path and the oddity stand on both sides only so that a failure names its change.
    expect({ path, oddity, lost }).toEqual({ path, oddity, lost: [] });
  }
});
