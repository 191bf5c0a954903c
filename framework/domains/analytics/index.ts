export { createAnalyticsDomainEffect } from './effects';
export * from './hooks';
export { createAnalyticsDomainReducer } from './reducers';
export { analyticsDomainInitialState } from './state';
