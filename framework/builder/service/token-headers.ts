import { Injector } from '@framework/injector';

/** Tells the service what the app has on board. */
export const tokenHeaders = () => ({
  'hv-tokens': Injector.keys()
    .map(({ uniqueKey }) => `${uniqueKey}/0.0.0`)
    .join(','),
});
