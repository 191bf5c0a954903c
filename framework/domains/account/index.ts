export * from './account-record';
export * from './addresses';
export { forgetCustomer } from './commands';
export * from './domain';
export { makeAccountDomainFacadeMapper, makeAccountInstanceFacade } from './facade';
export * from './hooks';
export * from './orders';
export * from './payment-methods';
export * from './records';
