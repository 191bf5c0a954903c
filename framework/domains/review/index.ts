export { createReviewDomainEffect } from './effects';
export * from './hooks';
export { reviewDomainInitialState } from './records';
export { createReviewDomainReducer } from './reducers';
