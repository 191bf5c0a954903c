export { createContentDomainEffect } from './effects';
export { makeContentFacade } from './facade';
export * from './hooks';
export { createContentDomainReducer } from './reducers';
export { contentDomainInitialState } from './state';
