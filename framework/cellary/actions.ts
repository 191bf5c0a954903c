/** The ids of what an action is about. */
export type ActionMetadata = Readonly<Record<string, string>>;

interface ActionType {
  readonly actionKey: string;
  readonly subtype?: string;
  /**
   * Carried along on the action but not compared by matches, so actions from different sources can
   * match the same creator.
   */
  readonly source?: string;
}

export interface Action<Payload = unknown> extends ActionType {
  readonly payload: Payload;
  readonly filterMetadata?: ActionMetadata;
}

/**
 * With never[] as the default arguments, a creator with any parameters can be passed where just
 * its identity matters, as in matches.
 */
export interface ActionCreator<Args extends readonly unknown[] = never[], Payload = unknown>
  extends ActionType {
  readonly metadata?: ActionMetadata;
  readonly create: (...args: Args) => Action<Payload>;
}

/** Picks actions, and thereby tells what they carry. */
export type ActionPredicate<Accepted extends Action> = (action: Action) => action is Accepted;

interface ActionCreatorOptions<Args extends readonly unknown[], Payload> extends ActionType {
  readonly metadata?: ActionMetadata;
  readonly callback: (...args: Args) => Payload;
}

export function createActionCreator<Args extends readonly unknown[], Payload>({
  actionKey,
  subtype,
  source,
  metadata,
  callback,
}: ActionCreatorOptions<Args, Payload>): ActionCreator<Args, Payload> {
  return {
    actionKey,
    subtype,
    source,
    metadata,
    // The callback runs anew for each action, whereas the metadata object is shared by all actions
    // of the creator.
    create: (...args) => ({
      actionKey,
      subtype,
      source,
      payload: callback(...args),
      filterMetadata: metadata,
    }),
  };
}

function isSameMetadata(one?: ActionMetadata, other?: ActionMetadata): boolean {
  // Two missing values are equal, but a missing one differs from any object, even an empty one.
  if (!one || !other) return one === other;
  const keys = Object.keys(one);
  // The equal count rules out extra keys on the other side: { a: '1' } against { a: '1', b: '2' }
  // fails with 1 and 2 keys, though every key of the first agrees. The order of keys plays no
  // part.
  return keys.length === Object.keys(other).length && keys.every((key) => one[key] === other[key]);
}

/** Accepts the actions of the creator and of every other one made with the same key, subtype and metadata. */
export const matches =
  <Payload>({
    actionKey,
    subtype,
    metadata,
  }: ActionCreator<never[], Payload>): ActionPredicate<Action<Payload>> =>
  (action): action is Action<Payload> =>
    action.actionKey === actionKey &&
    action.subtype === subtype &&
    isSameMetadata(action.filterMetadata, metadata);
