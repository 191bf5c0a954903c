import { InjectionToken, Injector } from '@framework/injector';
import type { AxiosRequestConfig, AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import type { HttpContext } from './http-context';

export interface RequestOptions extends AxiosRequestConfig {
  context?: HttpContext;
}

/** A request as the HTTP library sends it, with what its client has for all of them. */
export interface RequestRecord extends InternalAxiosRequestConfig {
  context?: HttpContext;
}

export type Send = (request: RequestRecord) => Promise<AxiosResponse>;

/** Sees every request of every client on its way out, and its response on the way back. */
export type AppInterceptor = (request: RequestRecord, next: Send) => Promise<AxiosResponse>;

export const APP_INTERCEPTOR = new InjectionToken<AppInterceptor>('APP_INTERCEPTOR');

/** Runs the app interceptors as one chain, the first outermost, around the requests of a client. */
export class AppInterceptorManager {
  constructor(private readonly send: Send) {}

  run: Send = (request) =>
    Injector.getMany(APP_INTERCEPTOR).reduceRight<Send>(
      (next, interceptor) => async (outgoing) => interceptor(outgoing, next),
      this.send,
    )(request);
}
