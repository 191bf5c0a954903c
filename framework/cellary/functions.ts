type Step<In, Out> = (value: In) => Out;

/** Passes the value through the functions, the first one first. */
export function pipe<A>(value: A): A;
export function pipe<A, B>(value: A, ...steps: [Step<A, B>]): B;
export function pipe<A, B, C>(value: A, ...steps: [Step<A, B>, Step<B, C>]): C;
export function pipe<A, B, C, D>(value: A, ...steps: [Step<A, B>, Step<B, C>, Step<C, D>]): D;
export function pipe<A, B, C, D, E>(value: A, ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>]): E;
export function pipe<A, B, C, D, E, F>(
  value: A,
  ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>, Step<E, F>]
): F;
export function pipe<A, B, C, D, E, F, G>(
  value: A,
  ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>, Step<E, F>, Step<F, G>]
): G;
export function pipe<A, B, C, D, E, F, G, H>(
  value: A,
  ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>, Step<E, F>, Step<F, G>, Step<G, H>]
): H;
export function pipe<A, B, C, D, E, F, G, H, I>(
  value: A,
  ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>, Step<E, F>, Step<F, G>, Step<G, H>, Step<H, I>]
): I;
export function pipe(value: unknown, ...steps: Step<unknown, unknown>[]): unknown {
  return steps.reduce((current, step) => step(current), value);
}

/** The functions as one, the first one first. */
export function flow<A, B>(...steps: [Step<A, B>]): Step<A, B>;
export function flow<A, B, C>(...steps: [Step<A, B>, Step<B, C>]): Step<A, C>;
export function flow<A, B, C, D>(...steps: [Step<A, B>, Step<B, C>, Step<C, D>]): Step<A, D>;
export function flow<A, B, C, D, E>(...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>]): Step<A, E>;
export function flow<A, B, C, D, E, F>(
  ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>, Step<E, F>]
): Step<A, F>;
export function flow<A, B, C, D, E, F, G>(
  ...steps: [Step<A, B>, Step<B, C>, Step<C, D>, Step<D, E>, Step<E, F>, Step<F, G>]
): Step<A, G>;
export function flow(...steps: Step<unknown, unknown>[]): Step<unknown, unknown> {
  return (value) => steps.reduce((current, step) => step(current), value);
}

type Branches<In, Outs> = { readonly [Name in keyof Outs]: Step<In, Outs[Name]> };

/** Gives one value to every function, for the list of what they return. */
export const branch =
  <In, Outs extends readonly unknown[]>(...branches: Branches<In, Outs>): Step<In, Outs> =>
  (value) =>
    branches.map((step) => step(value)) as unknown as Outs;

/** Gives one value to every function, for what they return under their names. */
export const branchObject =
  <In, Outs extends object>(branches: Branches<In, Outs>): Step<In, Outs> =>
  (value) =>
    Object.fromEntries(
      Object.entries<Step<In, unknown>>(branches).map(([name, step]) => [name, step(value)]),
    ) as Outs;

/** Computes the value when it is first asked for, and never again. */
export function memoize<Value>(compute: () => Value): () => Value {
  let computed: { value: Value } | undefined;
  return () => {
    computed ??= { value: compute() };
    return computed.value;
  };
}

/** Of items that are the same to the test, the first one stays. */
export function uniqueWith<Item>(
  items: readonly Item[],
  isSame: (one: Item, other: Item) => boolean,
): Item[] {
  const kept: Item[] = [];
  for (const item of items) {
    if (!kept.some((one) => isSame(one, item))) kept.push(item);
  }
  return kept;
}
