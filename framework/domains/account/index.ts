export { forgetCustomer } from './commands';
export * from './domain';
export { makeAccountDomainFacadeMapper, makeAccountInstanceFacade } from './facade';
export * from './hooks';
export { accountDomainInitialState } from './records';
