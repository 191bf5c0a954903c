export { createProductDomainEffect } from './effects';
export { makeProductFacade } from './facade';
export * from './hooks';
export { createProductDomainReducer } from './reducers';
export { productDomainInitialState } from './state';
