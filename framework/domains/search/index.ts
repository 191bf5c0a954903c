export { createSearchDomainEffect } from './effects';
export { makeSearchFacade } from './facade';
export * from './hooks';
export { createSearchDomainReducer } from './reducers';
export { searchDomainInitialState } from './state';
