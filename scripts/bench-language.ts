/*
 * Times the query language of published pages against JSONata on the same small tasks. Each pair
 * is first evaluated once in both languages and has to give equal data, so that a wrong answer
 * can't count as a quick one. Then both are timed, and the average times of all pairs are added up
 * for the printed comparison. The limit in that line is for the reader; nothing fails when it is
 * missed.
 */
import { deepStrictEqual } from 'node:assert';
import jsonata from 'jsonata';
import { resolveLikeBundler } from './resolve-like-bundler.ts';

const ROUNDS = 9;
const EVALUATIONS = 5_000;

/**
 * Has a title like the product's, so the pairs also show that a bare title means the inner zone's
 * and that a tag reaches the outer one.
 */
const listZone = { title: 'All tanks', total: 12 };
const productZone = {
  title: 'the tank we live in',
  price: 49.5,
  quantity: '4',
  isSoldOut: false,
  colour: null,
  sizes: [{ name: 'XS' }, { name: 'S' }, { name: 'M' }],
};

/** The same in the language of published pages and in JSONata, by what it does. */
const pairs: Record<string, [own: string, other: string]> = {
  'a field': ['{{ title }}', 'title'],
  'a field in a list': ['{{ sizes[1].name }}', 'sizes[1].name'],
  'a field under a tag': ['{{ $(ListZone).title }}', '$ListZone.title'],
  'a joined text': ['Only {{ price }} for {{ title }}!', '"Only " & price & " for " & title & "!"'],
  'a case': ['{{ title | upperCase }}', '$uppercase(title)'],
  'a product with two decimals': [
    '{{ price | multiply :3 | toFixed :2 }}',
    '$formatNumber(price * 3, "0.00")',
  ],
  'an argument with a pipe': [
    '{{ price | multiply :{{ quantity | toNumber }} }}',
    'price * $number(quantity)',
  ],
  'a choice': ['{{ isSoldOut | ifElse :"Sold out" :"Add to bag" }}', 'isSoldOut ? "Sold out" : "Add to bag"'],
  'a default': ['{{ colour | onNullish :"black" }}', 'colour = null ? "black" : colour'],
  'a part of a list': ['{{ sizes | slice :0 :2 }}', 'sizes[[0..1]]'],
  'an equality': ['{{ title | isEqualTo :"the tank" }}', 'title = "the tank"'],
  'a comparison': ['{{ price | isGreaterThan :40 }}', 'price > 40'],
};

/** The quickest round, since whatever else the machine does only adds to the time. */
async function microseconds(evaluate: () => unknown): Promise<number> {
  let least = Number.POSITIVE_INFINITY;
  for (let round = 0; round < ROUNDS; round += 1) {
    const start = performance.now();
    for (let count = 0; count < EVALUATIONS; count += 1) {
      // Awaiting a plain value would still cost a turn of the microtask queue, and that would be
      // added to the time of whichever language answers at once.
      const result = evaluate();
      if (result instanceof Promise) await result;
    }
    least = Math.min(least, performance.now() - start);
  }
  // From milliseconds a round to microseconds an evaluation: 10 ms for 5,000 are 2 µs.
  return (least * 1000) / EVALUATIONS;
}

/** Compares evaluating parsed expressions with doing the same by a language that many apps use for it. */
export async function benchLanguage(): Promise<void> {
  // Has to run before the framework's modules load. That is why they are imported inside the
  // function, as static imports would load ahead of this call.
  resolveLikeBundler();
  const { addContext, noContexts } = await import('../framework/query-language/contexts.ts');
  const { makeResolver, resolveToData, resolveToJoinedString } = await import(
    '../framework/query-language/evaluator.ts'
  );
  const { parseMixedExpression } = await import('../framework/query-language/parser.ts');
  const contexts = addContext(productZone, ['ProductZone'], addContext(listZone, ['ListZone'], noContexts));
  const sum = { own: 0, other: 0 };
  for (const [name, [text, otherText]] of Object.entries(pairs)) {
    const parsed = parseMixedExpression(text);
    if (!('ok' in parsed)) throw new Error(`${text}: ${parsed.failure}`);
    const resolve = makeResolver(parsed.ok);
    // Text around an expression makes several parts, which are joined to a string. A single part
    // keeps its type, so a comparison gives true and not "true".
    const read = parsed.ok.length > 1 ? resolveToJoinedString() : resolveToData();
    const evaluate = () => read(resolve(contexts));
    const other = jsonata(otherText);
    const evaluateOther = () => other.evaluate(productZone, { ListZone: listZone });
    // The trip through JSON reduces JSONata's result to plain data for the strict comparison.
    deepStrictEqual(evaluate(), { ok: JSON.parse(JSON.stringify(await evaluateOther())) }, name);
    sum.own += await microseconds(evaluate);
    sum.other += await microseconds(evaluateOther);
  }
  // The word "Twelve" is fixed text and has to follow the number of pairs.
  console.log(
    `Twelve expressions take ${sum.own.toFixed(1)} µs, and ${sum.other.toFixed(1)} µs in JSONata: ` +
      `${(sum.other / sum.own).toFixed(1)} times as fast (at least 5 times)`,
  );
}
