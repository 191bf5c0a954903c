export { CommercetoolsDataSource } from './data-source';
export * as Normalizers from './normalizers';
