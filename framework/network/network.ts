import { Injector } from '@framework/injector';
import { allowedHeaders } from '@platform/request-headers';
import type { AxiosInstance, AxiosResponse, CreateAxiosDefaults, InternalAxiosRequestConfig } from 'axios';
import {
  APP_INTERCEPTOR,
  type AppInterceptor,
  AppInterceptorManager,
  type RequestOptions,
  type RequestRecord,
} from './app-interceptors';
import { HttpContext } from './http-context';
import { redact } from './network-error';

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

/**
 * In milliseconds. Not every device gives up by itself, and the launch tasks, changes of the bag and of the
 * session wait for each other: a request without an end would stop them all.
 */
const PATIENCE = 30_000;

function dropForbiddenHeaders(request: InternalAxiosRequestConfig) {
  const names = Object.keys(request.headers.toJSON());
  const allowed = allowedHeaders(Object.fromEntries(names.map((name) => [name, name])));
  for (const name of names) {
    if (!(name in allowed)) request.headers.delete(name);
  }
  return request;
}

/** Comes with the first request, or ahead of it: nothing of it is needed to draw the first screen. */
export const loadHttpLibrary = async () => (await import('axios')).default;

/** Only the library knows how defaults and options make a record: this takes it over where it would be sent. */
async function makeRecord(defaults: CreateAxiosDefaults, request: RequestOptions): Promise<RequestRecord> {
  const maker = (await loadHttpLibrary()).create(defaults);
  return new Promise((resolve, reject) => {
    maker.interceptors.request.use((record) => {
      resolve(record);
      return new Promise(() => {});
    });
    maker.request(request).catch(reject);
  });
}

/** The HTTP client of the framework and of every service client. */
export class TLNetwork {
  readonly appInterceptorManager: AppInterceptorManager;
  readonly defaultContext: HttpContext;
  private readonly defaults: CreateAxiosDefaults;
  private instance?: AxiosInstance;
  /** What is still to be done to the instance when it is made. */
  private readonly setups: Array<(instance: AxiosInstance) => void> = [];
  private removeResponseHooks = () => {};

  constructor(options: NetworkOptions = {}) {
    const { context, requestIntercept, requestError, responseIntercept, responseError, ...defaults } =
      options;
    this.defaults = { timeout: PATIENCE, ...defaults };
    this.defaultContext = context ?? new HttpContext();
    // The library runs request hooks newest first: this one sees what is really sent.
    this.setup((instance) => instance.interceptors.request.use(dropForbiddenHeaders));
    this.setInterceptor({ requestIntercept, requestError, responseIntercept, responseError });
    this.appInterceptorManager = new AppInterceptorManager(async (request) =>
      (await this.load()).request(request),
    );
  }

  static addAppInterceptor = (interceptor: AppInterceptor): void =>
    Injector.provide({ provide: APP_INTERCEPTOR, useValue: interceptor, many: true });

  /** The address of a request with its parameters, as it is sent. */
  static getUriFromConfig = async (request: RequestOptions): Promise<string> =>
    (await loadHttpLibrary()).getUri(request);

  /** Response hooks take the place of the earlier pair; request hooks join the earlier ones. */
  setInterceptor({ requestIntercept, requestError, responseIntercept, responseError }: NetworkHooks): void {
    this.removeInterceptor();
    this.setup(({ interceptors: { request, response } }) => {
      if (requestIntercept || requestError) request.use(requestIntercept, requestError);
      if (!responseIntercept && !responseError) return;
      const hooks = response.use(responseIntercept, responseError);
      this.removeResponseHooks = () => response.eject(hooks);
    });
  }

  removeInterceptor(): void {
    this.setup(() => this.removeResponseHooks());
  }

  request = <Data = unknown>(request: RequestOptions): Promise<AxiosResponse<Data>> => {
    const context = request.context ? this.defaultContext.merge(request.context) : this.defaultContext;
    return makeRecord(this.defaults, { ...request, context })
      .then(this.appInterceptorManager.run)
      .catch(redact);
  };

  get = <Data = unknown>(url: string, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'get', url });

  delete = <Data = unknown>(url: string, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'delete', url });

  head = <Data = unknown>(url: string, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'head', url });

  post = <Data = unknown>(url: string, data?: unknown, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'post', url, data });

  put = <Data = unknown>(url: string, data?: unknown, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'put', url, data });

  patch = <Data = unknown>(url: string, data?: unknown, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'patch', url, data });

  private setup(change: (instance: AxiosInstance) => void) {
    if (this.instance) change(this.instance);
    else this.setups.push(change);
  }

  private async load(): Promise<AxiosInstance> {
    const axios = await loadHttpLibrary();
    if (!this.instance) {
      // The records have the defaults already; an app interceptor may have taken some out.
      this.instance = axios.create();
      for (const change of this.setups) change(this.instance);
    }
    return this.instance;
  }
}
