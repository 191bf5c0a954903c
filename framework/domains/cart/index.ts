export { createCartDomainEffect } from './effects';
export { makeCartFacade } from './facade';
export * from './hooks';
export { createCartDomainReducer } from './reducers';
export { cartDomainInitialState } from './state';
