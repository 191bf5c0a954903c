export { createAnalyticsDomainEffect } from './effects';
export * from './hooks';
export { analyticsDomainInitialState } from './records';
export { createAnalyticsDomainReducer } from './reducers';
