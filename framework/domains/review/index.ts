export { createReviewDomainEffect } from './effects';
export * from './hooks';
export { createReviewDomainReducer } from './reducers';
export { reviewDomainInitialState } from './state';
