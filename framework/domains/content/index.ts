export { createContentDomainEffect } from './effects';
export { makeContentFacade } from './facade';
export * from './hooks';
export { contentDomainInitialState } from './records';
export { createContentDomainReducer } from './reducers';
