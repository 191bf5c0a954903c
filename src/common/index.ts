// What the retailer's code shares. Constants and device entries are imported from their own modules.
export * from './debounce';
export * from './form-focus';
export * from './formatters';
export * from './leanplum-config';
export * from './legacy-navigation';
export * from './lists';
export * from './log-error';
export * from './platform-flags';
export * from './products';
export * from './rate-app';
export * from './refinements';
export * from './regions';
export * from './storefront-styles';
export * from './values';
export * from './views';
