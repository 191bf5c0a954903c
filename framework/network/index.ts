export type { AxiosResponse as NetworkResponse } from 'axios';
export {
  APP_INTERCEPTOR,
  type AppInterceptor,
  type RequestOptions,
  type RequestRecord,
} from './app-interceptors';
export { CORS_REQUIRED, HttpContext } from './http-context';
export { type NetworkOptions, TLNetwork, TLNetwork as default } from './network';
export { isNetworkError } from './network-error';
