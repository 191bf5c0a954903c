/*
 * Makes the actions that address all domains at once; the hub answers them by telling the single
 * domains or by marking the state as ready.
 */
import { createActionCreator } from '@framework/cellary';
import {
  createDomainActionCreators,
  createDomainInternalActionCreators,
} from '@framework/domains/machinery/commands';

/**
 * The prefix of the action keys, in the singular, while the state lies under "integrations".
 */
const domainName = 'integration';

/** What anyone may ask of all domains together. */
export const integrationActionCreators = {
  ...createDomainActionCreators({ domainName }),
  readyForRegistration: createActionCreator({
    actionKey: 'integration:readyForRegistration',
    callback: () => undefined,
  }),
  clearAllInstances: createActionCreator({
    actionKey: 'integration:clearAllInstances',
    callback: () => undefined,
  }),
};

export const integrationInternalActionCreators = createDomainInternalActionCreators({ domainName });
