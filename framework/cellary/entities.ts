import { type Lens, withLens } from './lens';
import type { Updater } from './reducers';

/** A collection in the order of its ids. */
export interface EntityState<Entity> {
  readonly ids: readonly string[];
  readonly entities: Readonly<Record<string, Entity>>;
}

export const EMPTY_ENTITY_STATE: EntityState<never> = { ids: [], entities: {} };

export const defaultIdSelector = ({ id }: { readonly id: string }): string => id;

/** An id may be called like something that every object has. */
const entityOf = <Entity>({ entities }: EntityState<Entity>, id: string): Entity | undefined =>
  Object.hasOwn(entities, id) ? entities[id] : undefined;

/** The entity of the id, or the first one without an id. The empty text is an id too. */
export const getDefaultedEntity =
  (id?: string | null) =>
  <Entity>(collection?: EntityState<Entity>): Entity | undefined =>
    collection && entityOf(collection, id ?? collection.ids[0] ?? '');

type Entry<Entity> = readonly [id: string, entity: Entity];

const entriesOf = <Entity>({ ids, entities }: EntityState<Entity>): Entry<Entity>[] =>
  ids.flatMap((id) => {
    const entity = entities[id];
    return entity === undefined ? [] : [[id, entity] as const];
  });

/** The collection of the entries. Of two with the same id the first gives the place, the last the entity. */
function collect<Entity>(
  entries: readonly Entry<Entity>[],
  before: EntityState<Entity>,
): EntityState<Entity> {
  const entities = new Map(entries);
  const ids = [...entities.keys()];
  // Others notice a change by identity, so what stays the same stays the same object.
  const hasSameIds = ids.length === before.ids.length && ids.every((id, index) => id === before.ids[index]);
  if (hasSameIds && ids.every((id) => entities.get(id) === before.entities[id])) return before;
  return { ids: hasSameIds ? before.ids : ids, entities: Object.fromEntries(entities) };
}

interface EntityReducers<Entity, State> {
  /** Adding leaves an entity whose id is there already as it is. */
  readonly addOne: (entity: Entity) => Updater<State>;
  readonly addMany: (entities: readonly Entity[]) => Updater<State>;
  /** Setting replaces it. */
  readonly setOne: (entity: Entity) => Updater<State>;
  readonly setMany: (entities: readonly Entity[]) => Updater<State>;
  readonly setAll: (entities: readonly Entity[]) => Updater<State>;
  readonly removeOne: (id: string) => Updater<State>;
}

export interface EntityAdaptor<Whole, Entity> {
  readonly empty: EntityState<Entity>;
  readonly reducers: EntityReducers<Entity, EntityState<Entity>>;
  /** The same for what holds the collection under the lens. Without a collection there they do nothing. */
  readonly lensedReducers: EntityReducers<Entity, Whole>;
  readonly selectors: {
    readonly selectAll: (whole: Whole) => Entity[];
    readonly selectById: (id: string) => (whole: Whole) => Entity | undefined;
  };
}

export const makeSelectAll =
  <Whole, Entity>(lens: Lens<Whole, EntityState<Entity>>) =>
  (whole: Whole): Entity[] =>
    entriesOf(lens.get(whole) ?? EMPTY_ENTITY_STATE).map(([, entity]) => entity);

export function createEntityAdaptor<Whole, Entity>({
  idSelector,
  lens,
}: {
  readonly idSelector: (entity: Entity) => string;
  readonly lens: Lens<Whole, EntityState<Entity>>;
}): EntityAdaptor<Whole, Entity> {
  const toEntries = (entities: readonly Entity[]) =>
    entities.map((entity): Entry<Entity> => [idSelector(entity), entity]);

  const reducers: EntityReducers<Entity, EntityState<Entity>> = {
    addOne: (entity) => reducers.addMany([entity]),
    addMany: (entities) => (held) => {
      const entries = [...entriesOf(held), ...toEntries(entities)];
      // Backwards once more, so that the first of two with the same id also gives the entity.
      return collect([...entries, ...entries.reverse()], held);
    },
    setOne: (entity) => reducers.setMany([entity]),
    setMany: (entities) => (held) => collect([...entriesOf(held), ...toEntries(entities)], held),
    setAll: (entities) => (held) => collect(toEntries(entities), held),
    removeOne: (removed) => (held) =>
      collect(
        entriesOf(held).filter(([id]) => id !== removed),
        held,
      ),
  };

  const underLens =
    <Argument>(reducer: (argument: Argument) => Updater<EntityState<Entity>>) =>
    (argument: Argument): Updater<Whole> =>
      withLens(lens)((held) => held && reducer(argument)(held));

  return {
    empty: EMPTY_ENTITY_STATE,
    reducers,
    lensedReducers: {
      addOne: underLens(reducers.addOne),
      addMany: underLens(reducers.addMany),
      setOne: underLens(reducers.setOne),
      setMany: underLens(reducers.setMany),
      setAll: underLens(reducers.setAll),
      removeOne: underLens(reducers.removeOne),
    },
    selectors: {
      selectAll: makeSelectAll(lens),
      selectById: (id) => (whole) => entityOf(lens.get(whole) ?? EMPTY_ENTITY_STATE, id),
    },
  };
}
