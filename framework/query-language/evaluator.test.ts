/*
 * Runs expressions from text to result against three nested contexts, and checks the limits that
 * keep a costly document short. Mixed text comes to a string in which each failed group reads
 * "!error", while an expression read as raw data gives its own value or failure. The last tests
 * use values and patterns whose cost would explode if nothing stopped them.
 */
import { fail, ok } from '@framework/cellary/result';
import Decimal from 'decimal.js';
import { addContext, noContexts } from './contexts';
import { makeRawDataResolver, makeResolver, makeStringResolver, resolveToJoinedString } from './evaluator';
import { loadPatterns } from './pattern';
import { addPipes, makeNumberLiteral, makePipeToken, type ValueToken } from './tokens';

beforeAll(loadPatterns);

class Client {
  host = 'internal.example';
  send = () => 'sent';
}

const item = {
  title: 'Tank',
  price: { value: new Decimal('49.50'), currencyCode: 'AUD' },
  sizes: ['S', 'M'],
  soldOut: false,
  since: new Date(0),
  client: new Client(),
  send: () => 'sent',
  failure: new RangeError('Too far'),
};
const outer = { title: 'All tanks', total: 12 };
/**
 * Each context is put before those already there, so the last one is the nearest: `item` is at 0,
 * `outer` at 1 and "en-AU" at 2, which is also the root.
 */
const contexts = [
  { value: 'en-AU', tags: ['Locale'] },
  { value: outer, tags: ['ListZone', 'success'] },
  { value: item, tags: ['ProductZone', 'success'] },
].reduce((around, { value, tags }) => addContext(value, tags, around), noContexts);

// A place where nothing is published reads "!error", but a missing field reads as nothing. The
// square brackets in some rows make an empty result visible.
test.each([
  ['plain text', 'plain text'],
  ['{{ title }} of {{ $parent[1].title }}', 'Tank of All tanks'],
  ['{{ $(ListZone).total }} in {{ $root }}', '12 in en-AU'],
  ['{{ $(ProductZone[1]).title }}, {{ $parent[3] }}, {{ $external }}', '!error, !error, !error'],
  ['{{ sizes[1] }}{{ sizes }}{{ soldOut }}', 'M["S","M"]false'],
  ['{{ price.value }} {{ price }}', '49.5 {"value":"49.5","currencyCode":"AUD"}'],
  ['{{ since }}', '1970-01-01T00:00:00.000Z'],
  ['[{{ colour.name }}{{ title.length }}{{ $parent[9] | onError :null }}]', '[]'],
  ['[{{ client }}{{ client.host }}{{ send }}{{ constructor.name }}{{ sizes.map }}]', '[]'],
  ['{{ \'{"toStringTag":"[object Decimal]"}\' | parseJSON }}', '{"toStringTag":"[object Decimal]"}'],
  ['{{ failure.message }}{{ failure.stack }}', 'Too far'],
])('%s reads "%s"', (text, expected) => {
  expect(makeStringResolver(text)(contexts)).toEqual(ok(expected));
});

test('values join to a text no longer than a pipe may make', () => {
  // This text is exactly as long as the limit: the first piece fits, and the second would make
  // 200,000 characters.
  const long = ok('a'.repeat(100_000));
  expect(resolveToJoinedString()([long, long])).toEqual(ok(`${long.ok}!error`));
});

test('what a client or a function holds is in no text of the record around it', () => {
  const read = makeStringResolver('{{ $this }}')(addContext({ ...item, price: 1 }, [], noContexts));
  expect(read).toEqual(
    ok('{"title":"Tank","price":1,"sizes":["S","M"],"soldOut":false,"since":"1970-01-01T00:00:00.000Z"}'),
  );
});

// `onError` can replace the failure of the pipe before it, but not that of its own argument,
// because arguments are resolved before any pipe runs.
test.each([
  ['{{ title | nosuch }}', fail('Pipe not found: nosuch')],
  ['{{ title | nosuch | onError :0 }}', ok(0)],
  ['{{ title | onError :$(NoSuchZone) }}', fail('Nothing is published at $(NoSuchZone)')],
  ['{{ 5 | mod }}', fail('modulo: Parameter modulus: expected number, got undefined')],
  ['{{ title }}!', fail('The end expected at 11')],
])('%s alone comes to %j', (text, expected) => {
  expect(makeRawDataResolver(text)(contexts)).toEqual(expected);
});

test('a record that holds itself reads as nothing', () => {
  const self: Record<string, unknown> = {};
  self.self = self;
  expect(makeStringResolver('[{{ $this }}]')(addContext(self, [], noContexts))).toEqual(ok('[]'));
});

test('no document holds the app up', () => {
  const letters = 'a'.repeat(50_000);
  // Built from tokens, since the parser would refuse such nesting; this way the evaluator's own
  // depth limit is reached.
  let nested: ValueToken = makeNumberLiteral(1);
  for (let depth = 0; depth < 20_000; depth += 1) {
    nested = addPipes(makeNumberLiteral(1), [makePipeToken('add', [nested])]);
  }
  const read = (text: string) => makeStringResolver(text)(addContext({ letters }, [], noContexts));
  const start = performance.now();
  expect(read('{{ letters | matches :/(a+)+$/ }}')).toEqual(ok('true'));
  // Each pipe doubles the text: two letters become 65,536 after 15 pipes and pass the limit of
  // 100,000 with the 16th.
  expect(read(`{{ "ab"${' | replaceAll :/.+/ :"$&$&"'.repeat(30)} }}`)).toEqual(ok('!error'));
  // Every letter would be replaced by twice the text that follows it, some 2.5 billion characters
  // in all.
  expect(read(`{{ letters | replaceAll :"a" :"$'$'" }}`)).toEqual(ok('!error'));
  expect(read('{{ letters | replaceAll :/a.*z|a/ :"" }}')).toEqual(ok('!error'));
  expect(read('{{ letters | matches :/(([a-z]?){30}){33}$/ }}')).toEqual(ok('!error'));
  expect(resolveToJoinedString()(makeResolver([nested])(noContexts))).toEqual(ok('!error'));
  // The cost must also stay bounded over many groups, as the time below is measured for all the
  // cases together.
  const many = '{{ letters | replaceAll :/a.*z|a/ :"" }}'.repeat(100);
  expect(read(many)).toEqual(ok('!error'.repeat(100)));
  expect(performance.now() - start).toBeLessThan(3000);
});
