export { LegacyMixin } from './legacy-mixin';
export * as legacyNormalizers from './normalizers';
export type * as legacyTypes from './types';
