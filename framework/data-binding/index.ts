export { addContext } from '@framework/query-language/contexts';
export { Parser } from '@framework/query-language/language';
export {
  useDQL,
  useDQLContext,
  useDQLData,
  useProductCategories,
  useProductDetail,
  useProductIndex,
} from './hooks';
export {
  SelectiveContextProvider,
  useData,
  useInjectedSelectiveContext,
  useSelectiveContext,
} from './selective-context';
export { withConditional } from './with-conditional';
export {
  withDataArray,
  withDataBoolean,
  withDataMultiArray,
  withDataNumber,
  withDataRecord,
  withDataText,
  withDataUnknown,
} from './with-data';
