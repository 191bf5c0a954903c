/*
 * Publishes small screens on a sandbox server, loads screen A through the data source and compares
 * the resulting tree as text. Each case is a map from a screen to the screens it refers to, so
 * cycles can be written down directly. The number of reported errors is checked along with the
 * tree.
 */
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { TLNetwork } from '@framework/network';
import { startSandbox } from '@sandbox/in-tests';
import { TesselBuilderDataSource } from './tessel-builder-data-source';

const sandbox = startSandbox();

const reference = (fixedID: string, selectedSource = 'tesselBuilder') => ({
  layoutDataSource: { selectedSource, fixedID },
});

/** Screens that refer to others, such as "A: B C". */
async function publish(screens: Record<string, object[]>) {
  for (const [id, references] of Object.entries(screens)) {
    const root = { id, name: id, type: id, parent_id: null };
    const body = [
      root,
      ...references.map((props, index) => ({ ...root, id: index, type: 'Reference', props })),
    ];
    await sandbox.fault({ match: `/published-screens/${id}/components`, status: 200, body, times: 9 });
  }
}

/**
 * A node A with the children B and C becomes "A(B C)"; a node without children is its type alone.
 */
const outline = ({ type, childObjects = [] }: LayoutBuilderObject): string =>
  childObjects.length > 0 ? `${type}(${childObjects.map(outline).join(' ')})` : type;

// A reference back to the screen that was asked for is dropped silently. A loop further down is
// reported once: A opens B, B opens C, and C asks for B again. An empty id counts as no reference,
// so that component stays.
test.each([
  ['one after the other', { A: ['B', 'C'], B: [], C: [] }, 'A(B C)', 0],
  ['itself', { A: ['A', 'B'], B: [] }, 'A(B)', 0],
  ['one that shows it', { A: ['B'], B: ['A', 'C'], C: [] }, 'A(B(C))', 0],
  ['two that show each other', { A: ['B'], B: ['C'], C: ['B'] }, 'A(B(C))', 1],
  ['nothing yet', { A: [''] }, 'A(Reference)', 0],
])('a screen shows %s', async (_, screens, expected, reports) => {
  const error = jest.spyOn(console, 'error').mockReturnValue();
  // Spying again on a method that is already spied on gives the same mock, which would still hold
  // the calls of the case before.
  error.mockClear();
  const entries = Object.entries(screens).map(([id, ids]) => [id, ids.map((one) => reference(one))]);
  await publish(Object.fromEntries(entries));
  const network = new TLNetwork({ baseURL: sandbox.url });
  const screen = await new TesselBuilderDataSource({ network, appId: '1' }).fetchLayoutData('A');
  expect(screen && outline(screen)).toBe(expected);
  expect(error).toHaveBeenCalledTimes(reports);
});
