export type { Constructor } from './constructor';
export type * from './data-source';
export type { AvailableModel, LayoutDataSource } from './layout-data-source';
export type { MessagingDataSource } from './messaging-data-source';
export { type DataSourceMiddleware, runMiddleware } from './middleware';
export type { ProductGroupDataSource } from './product-group-source';
export {
  type DataSourceDefinitions,
  getDataSourceCaches,
  registerDataSource,
  registerDataSources,
} from './registry';
export {
  AbstractReviewDataSource,
  type ReviewDataSource,
  type ReviewQuery,
  type WriteReviewRequest,
  type WriteReviewResult,
} from './review-data-source';
