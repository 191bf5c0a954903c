export {
  type Action,
  type ActionCreator,
  type ActionMetadata,
  type ActionPredicate,
  createActionCreator,
  matches,
} from './actions';
export { combineEffects, type Effect, ofType } from './effects';
export * from './entities';
export * from './functions';
export { ComposableLens, createLens, createLensCreator, type Lens, withLens } from './lens';
export * from './react';
export { type ActionReducer, combineActionReducers, on, type Updater } from './reducers';
export * from './result';
export { type ActionHandler, type CellaryConfig, createHandler, initializeCellary, Store } from './store';
