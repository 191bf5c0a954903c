import type { Updater } from './reducers';

/** A view on one part of a whole. The part is absent where something on the way to it is. */
export interface Lens<Whole, Part> {
  readonly get: (whole: Whole | undefined) => Part | undefined;
  /** A part whose surroundings are absent can't be put in place: the whole then stays as it is. */
  readonly set: (part: Part | undefined) => Updater<Whole>;
}

/** Changes the whole by changing the part under the lens. */
export const withLens =
  <Whole, Part>(lens: Lens<Whole, Part>) =>
  (update: (part: Part | undefined) => Part | undefined): Updater<Whole> =>
  (whole) =>
    lens.set(update(lens.get(whole)))(whole);

type PartAt<Whole, Keys extends readonly unknown[]> = Keys extends readonly [infer First, ...infer Rest]
  ? First extends keyof NonNullable<Whole>
    ? PartAt<NonNullable<Whole>[First], Rest>
    : never
  : Whole;

/** The keys themselves while each leads on from the one before, else those that could stand there. */
type PathIn<Whole, Keys extends readonly unknown[]> = Keys extends readonly [infer First, ...infer Rest]
  ? [First] extends [keyof NonNullable<Whole>]
    ? readonly [First, ...PathIn<NonNullable<Whole>[First], Rest>]
    : readonly [keyof NonNullable<Whole>]
  : readonly [];

export class ComposableLens<Whole, Part> implements Lens<Whole, Part> {
  readonly get: Lens<Whole, Part>['get'];
  readonly set: Lens<Whole, Part>['set'];

  constructor({ get, set }: Lens<Whole, Part>) {
    this.get = get;
    this.set = set;
  }

  withInnerLens = <Inner>(inner: Lens<Part, Inner>): ComposableLens<Whole, Inner> =>
    new ComposableLens<Whole, Inner>({
      get: (whole) => inner.get(this.get(whole)),
      set: (value) => withLens(this)((part) => (part == null ? part : inner.set(value)(part))),
    });

  withOuterLens = <Outer>(outer: Lens<Outer, Whole>): ComposableLens<Outer, Part> =>
    new ComposableLens(outer).withInnerLens(this);

  extendWithPath = <const Keys extends readonly PropertyKey[]>(
    ...keys: Keys & PathIn<Part, Keys>
  ): ComposableLens<Whole, PartAt<Part, Keys>> =>
    this.withInnerLens(followPath(keys) as Lens<Part, PartAt<Part, Keys>>);
}

const wholeLens = <Whole>(): ComposableLens<Whole, Whole> =>
  new ComposableLens<Whole, Whole>({
    get: (whole) => whole,
    set: (part) => (whole) => (part === undefined ? whole : part),
  });

interface Branch {
  readonly [key: PropertyKey]: Branch | undefined;
}

/** Lists stay lists. */
const copy = (branch: Branch): Branch => (Array.isArray(branch) ? Object.assign([], branch) : { ...branch });

const childLens = (key: PropertyKey): Lens<Branch, Branch> => ({
  // An id may be called like something that every object has.
  get: (branch) => (branch && Object.hasOwn(branch, key) ? branch[key] : undefined),
  set: (child) => (branch) =>
    branch[key] === child ? branch : Object.assign(copy(branch), { [key]: child }),
});

/** Only the types of the keys tell what they lead to. */
const followPath = (keys: readonly PropertyKey[]): unknown =>
  keys.reduce((lens, key) => lens.withInnerLens(childLens(key)), wholeLens<Branch>());

/** Makes lenses on the parts of one kind of whole. */
export const createLens = <Whole>(): { fromPath: ComposableLens<Whole, Whole>['extendWithPath'] } => ({
  fromPath: wholeLens<Whole>().extendWithPath,
});

/** The same, for a maker that is kept under a name of its own. */
export const createLensCreator = createLens;
