/*
 * Checks the components and hooks that read data from the nearest providers: what is drawn again
 * after a change, when a condition hides its component, and what expressions give inside nested
 * contexts. The cases render real trees, since the values come through context and not through
 * arguments.
 */
import { fail, isOk, ok } from '@framework/cellary/result';
import { parseMixedExpression } from '@framework/query-language/parser';
import { render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import {
  SelectiveContextProvider,
  useData,
  useDQL,
  useDQLContext,
  useProductDetail,
  withConditional,
  withDataText,
} from './index';
import { useParseDqlRecord } from './use-parse-dql-record';

const parse = (text: string) => {
  // A text that doesn't parse becomes an empty expression here and raises no error, so a typo in a
  // case shows up as a wrong result.
  const result = parseMixedExpression(text);
  return isOk(result) ? result.ok : [];
};

test('a new value draws only what reads it, and at once', async () => {
  const drawn: string[] = [];
  const Words = withDataText('text')(({ text }: { text: unknown }) => {
    drawn.push(String(text));
    return <Text>{String(text)}</Text>;
  });
  // The elements are made once and reused by both pages. React skips an element that is the same
  // as before, so a second drawing can come just from the data it reads.
  const texts = ['{{ title }}', '{{ price }}'].map((text) => <Words key={text} text={parse(text)} />);
  const page = (value: object) => <SelectiveContextProvider value={value}>{texts}</SelectiveContextProvider>;
  await render(page({ title: 'Tank', price: 20 }));
  await screen.rerender(page({ title: 'Tank', price: 25 }));
  // The price changes from 20 to 25 and is drawn again; 'Tank' appears once, as the title stayed
  // the same.
  expect(drawn).toEqual(['Tank', '20', '25']);
});

// `count` is 0, so it hides as an `if` and shows as an `else`. A failure hides in both roles. With
// both given, a filled `if` wins, while an empty one leaves the choice to the `else`.
test.each([
  ['if', { if: parse('{{ count }}') }, false],
  ['else', { else: parse('{{ count }}') }, true],
  ['an if that fails', { if: parse('{{ $parent[9] }}') }, false],
  ['an else that fails', { else: parse('{{ $parent[9] }}') }, false],
  ['an if that begins with a text', { if: parse('Only {{ count }}') }, true],
  ['an empty if beside an else', { if: [], else: parse('{{ title }}') }, false],
  ['an if before an else', { if: parse('{{ title }}'), else: parse('{{ title }}') }, true],
  ['an empty if', { if: [] }, true],
  ['neither', {}, true],
])('%s decides what shows', async (_, conditions, isShown) => {
  const Shown = withConditional()(() => <Text>here</Text>);
  await render(
    <SelectiveContextProvider value={{ count: 0, title: 'Tank' }}>
      <Shown {...conditions} />
    </SelectiveContextProvider>,
  );
  expect(screen.queryByText('here') !== null).toBe(isShown);
});

test('components read expressions where they stand', async () => {
  const product = { title: 'Tank', quantity: 4 };
  // The product is one step out from the text 'inside', so it is reached by `$parent[1]` or by its
  // tag, and plain reads get the text.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SelectiveContextProvider value={product} tags={['ProductZone']}>
      <SelectiveContextProvider value="inside">{children}</SelectiveContextProvider>
    </SelectiveContextProvider>
  );
  // `count` is expected as '4': within a record the first value stands alone and " items" is lost.
  const record = {
    count: parse('{{ $parent[1].quantity }} items'),
    kept: 5,
    lost: parse('{{ $parent[9] }}'),
  };
  // `broken` is 8 characters long, so its failure points at the end, where the closing braces are
  // missing. There is one `ProductZone`, which leaves index 1 undefined.
  const { result } = await renderHook(
    () => ({
      nearest: [useData(), useDQLContext()],
      product: useProductDetail(),
      further: useProductDetail({ index: 1 }),
      text: useDQL('{{ $(ProductZone).title | upperCase }}'),
      pattern: useDQL('{{ $(ProductZone).title | matches :/^T/ }}'),
      tokens: useDQL(parse('{{ $parent[1].quantity }}')),
      broken: useDQL('{{ title'),
      record: useParseDqlRecord(record),
      list: useParseDqlRecord(['a', 'b']),
    }),
    { wrapper },
  );
  // The engine of patterns comes with the first that needs it.
  await waitFor(() =>
    expect(result.current).toEqual({
      nearest: ['inside', ok('inside')],
      product,
      further: undefined,
      text: ok('TANK'),
      pattern: ok(true),
      tokens: ok(4),
      broken: fail('"}}" expected at 8'),
      record: { count: '4', kept: 5, lost: undefined },
      list: ['a', 'b'],
    }),
  );
});
