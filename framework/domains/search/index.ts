export { createSearchDomainEffect } from './effects';
export { makeSearchFacade } from './facade';
export * from './hooks';
export { searchDomainInitialState } from './records';
export { createSearchDomainReducer } from './reducers';
