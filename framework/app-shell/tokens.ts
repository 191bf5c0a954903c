/*
 * Defines the keys under which the app's parts are provided and looked up in the injector; the
 * constructor of TLAppBase fills them. The imports are of types only, so that class can import
 * these tokens without a cycle at run time.
 */
import { InjectionToken } from '@framework/injector';
import type { TLNetwork } from '@framework/network';
import type { Context } from 'react';
import type { ReactReduxContextValue } from 'react-redux';
import type { AppConfig, EngagementClient } from './app-config';
import type { AppStore } from './store/store-manager';
import type { TLAppBase } from './tl-app-base';

export const APP_TOKEN = new InjectionToken<TLAppBase>('APP_TOKEN');
/**
 * May hold undefined, because an app without a remote configuration has no client.
 */
export const API_TOKEN = new InjectionToken<TLNetwork | undefined>('API_TOKEN');
export const REDUX_STORE_TOKEN = new InjectionToken<AppStore | undefined>('REDUX_STORE_TOKEN');
export const APP_CONFIG_TOKEN = new InjectionToken<AppConfig>('APP_CONFIG_TOKEN');
export const APP_VERSION_TOKEN = new InjectionToken<string>('APP_VERSION_TOKEN');
/**
 * Carries the React context itself, not the client; the screen wrapper names this token when it
 * supplies the client as the value.
 */
export const API_CONTEXT_TOKEN = new InjectionToken<Context<TLNetwork | undefined>>('API_CONTEXT_TOKEN');
export const APP_CONTEXT_TOKEN = new InjectionToken<Context<TLAppBase | undefined>>('APP_CONTEXT_TOKEN');
export const REDUX_CONTEXT_TOKEN = new InjectionToken<Context<ReactReduxContextValue | null>>(
  'REDUX_CONTEXT_TOKEN',
);
export const ENGAGEMENT_SERVICE = new InjectionToken<EngagementClient['engagementService'] | undefined>(
  'ENGAGEMENT_SERVICE',
);
export const ENGAGEMENT_COMPONENT = new InjectionToken<EngagementClient['EngagementComp'] | undefined>(
  'ENGAGEMENT_COMPONENT',
);
