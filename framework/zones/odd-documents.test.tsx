import { formatApiComponentsAsLayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { loadMembers } from '@framework/builder/layout/load-members';
import type { ScreenComponent } from '@framework/builder/service/documents';
import { Store } from '@framework/cellary';
import { numberFor } from '@sandbox/builder/number-for';
import { oddChanges } from '@sandbox/odd-changes';
import { cleanup, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { drawDocument, startPages } from './in-tests';

const { sandbox } = startPages();

async function draw(components: readonly ScreenComponent[]) {
  const layout = formatApiComponentsAsLayoutBuilderObject(components);
  await loadMembers(layout);
  await drawDocument(new Store<unknown>({}), layout.childObjects);
}

const texts = () => screen.queryAllByText(/./).map(({ props }) => props.children);

test('an odd field on a page costs nothing but the component that it stands in', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const page = `/properties/1/published-screens/${numberFor('/demo/password')}/components`;
  const { data } = await axios.get<ScreenComponent[]>(sandbox.url + page);
  for (const { changed, path, oddity } of oddChanges([data], 40, 3)) {
    const odd = data[Number(path[0])];
    // The first one stands for the whole page.
    if (!odd || odd === data[0]) continue;
    const inside = new Set([odd.id]);
    for (const { id, parent_id } of data) if (parent_id !== null && inside.has(parent_id)) inside.add(id);
    await draw(data.filter(({ id }) => !inside.has(id)));
    const others = texts();
    await cleanup();
    await draw(changed);
    await waitFor(() =>
      expect({ path, oddity, texts: texts() }).toMatchObject({ texts: expect.arrayContaining(others) }),
    );
    await cleanup();
  }
});
