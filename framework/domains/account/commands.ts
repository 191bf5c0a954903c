import { createActionCreator } from '@framework/cellary';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import type { DataSourceActionCreators } from './records';

export type ActionKeys<Source> = { readonly [Name in keyof Source]: string };

/** Commands that ask a part of a data source for its operations, which carry the names of the keys. */
export const createDataSourceActionCreators =
  <Source>(actionKeys: ActionKeys<Source>) =>
  (context: InstanceContext<Partial<Source> | null>): DataSourceActionCreators<Source> =>
    Object.fromEntries(
      Object.entries<string>(actionKeys).map(([name, actionKey]) => [
        name,
        createActionCreator({
          actionKey,
          metadata: { instanceId: context.instanceId },
          callback: (input: unknown = {}) => ({ ...context, input }),
        }),
      ]),
    ) as unknown as DataSourceActionCreators<Source>;

/** The same without a data source, for recognising them. */
export const createDataSourceActionSpecifiers =
  <Source>(actionKeys: ActionKeys<Source>) =>
  ({ instanceId }: Pick<InstanceContext, 'instanceId'>): DataSourceActionCreators<Source> =>
    createDataSourceActionCreators(actionKeys)({ instanceId, implementationName: '', instance: null });

/** The customer is another one, or has gone, without the domain's doing: nothing of theirs stays. */
export const forgetCustomer = createActionCreator({
  actionKey: 'account:forgetCustomer',
  callback: () => undefined,
});

/** Tells the records of an instance that another customer is signed in, or none. */
export const createCustomerChanged = ({ instanceId }: Pick<InstanceContext, 'instanceId'>) =>
  createActionCreator({
    actionKey: 'account:instance:customerChanged',
    metadata: { instanceId },
    callback: () => undefined,
  });
