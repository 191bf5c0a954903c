export { createProductDomainEffect } from './effects';
export { makeProductFacade } from './facade';
export * from './hooks';
export { productDomainInitialState } from './records';
export { createProductDomainReducer } from './reducers';
