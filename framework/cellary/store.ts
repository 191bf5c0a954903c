import {
  BehaviorSubject,
  type Observable,
  queueScheduler,
  Subject,
  type Subscription,
} from '@framework/streams';
import type { Action, ActionPredicate } from './actions';
import { combineEffects, type Effect } from './effects';
import { type ActionReducer, combineActionReducers } from './reducers';

export type ActionHandler = (action: Action) => void;

/** Runs the callback with the actions that the predicate accepts. */
export const createHandler =
  <Accepted extends Action>(
    accepts: ActionPredicate<Accepted>,
    callback: (action: Accepted) => void,
  ): ActionHandler =>
  (action) => {
    if (accepts(action)) callback(action);
  };

export class Store<State> {
  // The whole type of the subject would keep a store of a known state from passing for a `Store<unknown>`.
  private readonly states: Observable<State> & Pick<BehaviorSubject<State>, 'next' | 'value'>;
  private readonly effectActions = new Subject<Action>();
  private readonly handlerActions = new Subject<Action>();
  private reducer = combineActionReducers<State>();
  private enclosing?: Store<unknown>;

  constructor(initialState: State) {
    this.states = new BehaviorSubject(initialState);
  }

  get state(): State {
    return this.states.value;
  }

  /** Begins with the current state. */
  get state$(): Observable<State> {
    return this.states;
  }

  /** An action dispatched while another one is being served, by whichever store, waits for its turn. */
  dispatch = (action: Action): void => {
    queueScheduler.schedule(() => this.serve(action, false));
  };

  registerReducer(reducer: ActionReducer<State>): void {
    this.reducer = combineActionReducers(this.reducer, reducer);
  }

  /** The effect runs until its subscription ends. */
  registerEffect(effect: Effect<State>): Subscription {
    return effect(this.effectActions, this.states).subscribe(this.dispatch);
  }

  registerHandler(handler: ActionHandler): void;
  registerHandler<Accepted extends Action>(
    accepts: ActionPredicate<Accepted>,
    callback: (action: Accepted) => void,
  ): void;
  registerHandler<Accepted extends Action>(
    ...handler: [ActionHandler] | [ActionPredicate<Accepted>, (action: Accepted) => void]
  ): void {
    this.handlerActions.subscribe(handler.length === 1 ? handler[0] : createHandler(...handler));
  }

  /** From now on every action goes on to the enclosing store. */
  nestIn(enclosing: Store<unknown>): void {
    this.enclosing = enclosing;
  }

  /**
   * Zones of one kind may stand inside each other, and what the inner one has taken must not change the outer
   * one too. Handlers hear of every action all the same, and the outermost store, the app's own, serves it in
   * full.
   */
  private serve(action: Action, isTaken: boolean): void {
    const takesPart = !isTaken || !this.enclosing;
    const isTakenHere = takesPart && this.reduce(action);
    if (takesPart) this.effectActions.next(action);
    this.handlerActions.next(action);
    this.enclosing?.serve(action, isTaken || isTakenHere);
  }

  /** Tells whether the action was meant for this store, be the state changed or not. */
  private reduce(action: Action): boolean {
    const state = this.reducer(action)(this.state);
    const hasChanged = state !== this.state;
    if (hasChanged) this.states.next(state);
    return hasChanged || this.reducer.accepts?.(action) === true;
  }
}

export interface CellaryConfig<State = object> {
  readonly initialState: State;
  readonly reducers?: readonly ActionReducer<State>[];
  readonly effects?: readonly Effect<State>[];
  readonly handlers?: readonly ActionHandler[];
}

export function initializeCellary<State>({
  initialState,
  reducers = [],
  effects = [],
  handlers = [],
}: CellaryConfig<State>): Store<State> {
  const store = new Store(initialState);
  store.registerReducer(combineActionReducers(...reducers));
  store.registerEffect(combineEffects(...effects));
  for (const handler of handlers) store.registerHandler(handler);
  return store;
}
