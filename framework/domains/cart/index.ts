export { createCartDomainEffect } from './effects';
export { makeCartFacade } from './facade';
export * from './hooks';
export { cartDomainInitialState } from './records';
export { createCartDomainReducer } from './reducers';
