export type * as ExternalTypes from '@framework/commerce/records';
export type * as SFCC from './mapping/documents';
