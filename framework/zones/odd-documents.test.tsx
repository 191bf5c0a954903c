import { formatApiComponentsAsLayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { loadMembers } from '@framework/builder/layout/load-members';
import type { ScreenComponent } from '@framework/builder/service/documents';
import { Store } from '@framework/cellary';
import { numberFor } from '@sandbox/builder/number-for';
import { cleanup, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { drawDocument, startPages } from './in-tests';

const { sandbox } = startPages();

type Node = Record<string, unknown>;

/** Everything in a document that has a name, with what it stands in. */
const fieldsOf = (document: unknown): Array<[holder: Node, name: string]> =>
  typeof document === 'object' && document !== null
    ? Object.entries(document).flatMap(([name, value]) => [[document as Node, name], ...fieldsOf(value)])
    : [];

const oddValues = [null, '', 'text', 20, []];

/** Always the same numbers. */
function* numbers(): Generator<number, never> {
  for (let last = 12; ; last = (last * 48_271) % 2_147_483_647) yield last;
}

async function draw(components: readonly ScreenComponent[]) {
  const layout = formatApiComponentsAsLayoutBuilderObject(components);
  await loadMembers(layout);
  await drawDocument(new Store<unknown>({}), layout.childObjects);
}

const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('whatever an editor’s tool writes into one field, nothing else on the page is missing', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const page = `/properties/1/published-screens/${numberFor('/demo/password')}/components`;
  const { data: components } = await axios.get<ScreenComponent[]>(sandbox.url + page);
  const random = numbers();
  for (const [index, { id }] of components.entries()) {
    // The first one stands for the whole page.
    if (index === 0) continue;
    const inside = new Set([id]);
    for (const one of components) if (one.parent_id !== null && inside.has(one.parent_id)) inside.add(one.id);
    await draw(components.filter((one) => !inside.has(one.id)));
    const others = texts();
    await cleanup();
    for (const _ of [1, 2]) {
      const changed = structuredClone(components);
      const fields = fieldsOf(changed[index]);
      const [holder, name] = fields[random.next().value % fields.length] ?? [];
      if (holder && name) holder[name] = oddValues[random.next().value % oddValues.length];
      await draw(changed);
      await waitFor(() => expect(texts()).toEqual(expect.arrayContaining(others)));
      await cleanup();
    }
  }
});
