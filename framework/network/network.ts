import { allowedHeaders } from '@platform/request-headers';
import axios, {
  type AxiosInstance,
  type AxiosRequestConfig,
  type AxiosResponse,
  type CreateAxiosDefaults,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { Injector } from '../injector';
import { APP_INTERCEPTOR, type AppInterceptor, AppInterceptorManager } from './app-interceptors';
import { HttpContext } from './http-context';

export interface NetworkHooks {
  requestIntercept?: (
    request: InternalAxiosRequestConfig,
  ) => InternalAxiosRequestConfig | Promise<InternalAxiosRequestConfig>;
  requestError?: (error: unknown) => unknown;
  responseIntercept?: (response: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>;
  responseError?: (error: unknown) => unknown;
}

export interface NetworkOptions extends CreateAxiosDefaults, NetworkHooks {
  context?: HttpContext;
}

export interface RequestOptions extends AxiosRequestConfig {
  context?: HttpContext;
}

/** What is left of a request on an error that may be logged: no header, body or query. */
const withoutSecrets = ({ method, baseURL, url }: AxiosRequestConfig) =>
  ({ method, baseURL, url: url?.split('?')[0] }) as InternalAxiosRequestConfig;

function redact(error: unknown): never {
  if (isAxiosError(error)) {
    error.config = error.config && withoutSecrets(error.config);
    error.request = undefined;
    if (error.response) {
      error.response.config = withoutSecrets(error.response.config);
      error.response.request = undefined;
    }
  }
  throw error;
}

/** The HTTP client of the framework and of every service client. */
export class TLNetwork {
  readonly instance: AxiosInstance;
  readonly appInterceptorManager: AppInterceptorManager;
  readonly defaultContext: HttpContext;
  private responseHooks?: number;

  constructor(options: NetworkOptions = {}) {
    const { context, requestIntercept, requestError, responseIntercept, responseError, ...defaults } =
      options;
    this.defaultContext = context ?? new HttpContext();
    this.instance = axios.create(defaults);
    // The library runs request hooks newest first: this one sees what is really sent.
    this.instance.interceptors.request.use((request) => {
      const names = Object.keys(request.headers.toJSON());
      const allowed = allowedHeaders(Object.fromEntries(names.map((name) => [name, name])));
      for (const name of names) {
        if (!(name in allowed)) request.headers.delete(name);
      }
      return request;
    });
    this.setInterceptor({ requestIntercept, requestError, responseIntercept, responseError });
    this.appInterceptorManager = new AppInterceptorManager((request) => this.instance.request(request));
  }

  static addAppInterceptor = (interceptor: AppInterceptor): void =>
    Injector.provide({ provide: APP_INTERCEPTOR, useValue: interceptor, many: true });

  static getUriFromConfig = (request: AxiosRequestConfig): string => axios.getUri(request);

  /** Response hooks take the place of the earlier pair; request hooks join the earlier ones. */
  setInterceptor({ requestIntercept, requestError, responseIntercept, responseError }: NetworkHooks): void {
    this.removeInterceptor();
    const { request, response } = this.instance.interceptors;
    if (responseIntercept || responseError)
      this.responseHooks = response.use(responseIntercept, responseError);
    if (requestIntercept || requestError) request.use(requestIntercept, requestError);
  }

  removeInterceptor(): void {
    if (this.responseHooks !== undefined) this.instance.interceptors.response.eject(this.responseHooks);
    this.responseHooks = undefined;
  }

  request = <Data = unknown>(request: RequestOptions): Promise<AxiosResponse<Data>> => {
    const context = request.context ? this.defaultContext.merge(request.context) : this.defaultContext;
    return this.appInterceptorManager.run({ ...request, context }).catch(redact);
  };

  get = <Data = unknown>(url: string, options: RequestOptions = {}) => this.send<Data>('get', url, options);

  delete = <Data = unknown>(url: string, options: RequestOptions = {}) =>
    this.send<Data>('delete', url, options);

  head = <Data = unknown>(url: string, options: RequestOptions = {}) => this.send<Data>('head', url, options);

  post = <Data = unknown>(url: string, data?: unknown, options: RequestOptions = {}) =>
    this.send<Data>('post', url, options, data);

  put = <Data = unknown>(url: string, data?: unknown, options: RequestOptions = {}) =>
    this.send<Data>('put', url, options, data);

  patch = <Data = unknown>(url: string, data?: unknown, options: RequestOptions = {}) =>
    this.send<Data>('patch', url, options, data);

  private send<Data>(method: string, url: string, options: RequestOptions, data = options.data) {
    return this.request<Data>({ ...options, method, url, data });
  }
}
