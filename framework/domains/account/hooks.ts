/*
 * Makes the React hooks of the account domain, first for a domain at any place in the state and at
 * the end for the app's own. A record hook takes the facade, picks the getter for its record and
 * returns the view, and it sends the first fetch when that view is idle. The makers have to be
 * called outside components, since each call creates a new hook.
 */
import { getDefaultedEntity } from '@framework/cellary';
import { appLens } from '@framework/domains/machinery/domain-state';
import { useDomain, useFacade } from '@framework/domains/machinery/hooks';
import { useEffect, useEffectEvent, useMemo } from 'react';
import type { AccountDomain } from './data-source-record';
import { type makeAccountDomainFacadeMapper, makeAccountInstanceFacade } from './facade';
import type { AccountInstanceState } from './records';

export function makeUseAccountFacade<Root>(domain: AccountDomain<Root>) {
  // Made once per hook and not at each render, so that useFacade gets the same function every
  // time.
  const facadeOf = makeAccountInstanceFacade(domain);
  return () => useFacade(facadeOf);
}

export const makeUseAccountDomainInstance =
  <Root>(domain: AccountDomain<Root>) =>
  ({ instanceId }: { instanceId?: string }) =>
    useDomain(domain, (state) => getDefaultedEntity(instanceId)(state?.instances), [instanceId]);

type Facade = ReturnType<ReturnType<typeof makeAccountDomainFacadeMapper>>;

/** A record that nobody has asked for yet is loaded by who shows it, be it that its instance or customer is new. */
const makeUseRecord =
  <View extends { readonly status: string }>(
    selectGetter: (facade: Facade) => (instanceId?: string | null) => View,
    load: (record: View) => void,
  ) =>
  <Root>(domain: AccountDomain<Root>) => {
    const useAccountFacade = makeUseAccountFacade(domain);
    return (instanceId?: string | null): View => {
      const getRecord = selectGetter(useAccountFacade());
      const record = useMemo(() => getRecord(instanceId), [getRecord, instanceId]);
      // An effect event sees the record of the latest render without being a dependency; with the
      // record as one, each change of its data would run the effect again.
      const loadRecord = useEffectEvent(() => load(record));
      const isIdle = record.status === 'idle';
      // Runs when isIdle changes. A fetch takes the status from idle onwards, so nothing more is
      // sent; a change of customer sets a list back to idle, which turns isIdle true and loads it
      // again. A record that failed isn't idle and is not retried here.
      useEffect(() => {
        if (isIdle) loadRecord();
      }, [isIdle]);
      return record;
    };
  };

export const makeUseAccountInstance = makeUseRecord(
  (facade) => facade.getAccountInstance,
  ({ actions }) => actions?.fetch(),
);
/**
 * Lists are loaded with their first page, which is page 0; further pages are up to whoever shows
 * them.
 */
export const makeUseAccountAddressesInstance = makeUseRecord(
  (facade) => facade.getAccountAddressesInstance,
  ({ actions }) => actions?.fetchMany({ page: 0 }),
);
export const makeUseAccountOrdersInstance = makeUseRecord(
  (facade) => facade.getAccountOrdersInstance,
  ({ actions }) => actions?.fetchMany({ page: 0 }),
);
export const makeUseAccountPaymentMethodsInstance = makeUseRecord(
  (facade) => facade.getAccountPaymentMethodsInstance,
  ({ actions }) => actions?.fetchMany({ page: 0 }),
);

/**
 * The account state at its place in the app, shared by all the hooks below.
 */
const ofApp = { lens: appLens<AccountInstanceState>('account') };

export const useAccountFacade = makeUseAccountFacade(ofApp);
export const useAccountDomainInstance = makeUseAccountDomainInstance(ofApp);
export const useAccountInstance = makeUseAccountInstance(ofApp);
export const useAccountAddressesInstance = makeUseAccountAddressesInstance(ofApp);
export const useAccountOrdersInstance = makeUseAccountOrdersInstance(ofApp);
export const useAccountPaymentMethodsInstance = makeUseAccountPaymentMethodsInstance(ofApp);
