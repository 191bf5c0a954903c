import { InjectionToken } from '@framework/injector';
import type { AppBuilderService } from './service/app-builder-service';
import type { AppSources } from './sources/get-data-sources';

/** Reads what the builder keeps for the running app. */
export const APP_BUILDER_TOKEN = new InjectionToken<AppBuilderService>('APP_BUILDER_TOKEN');

/** Brings what the app itself has for published screens, when the first of them opens. */
export const APP_SOURCES_TOKEN = new InjectionToken<() => Promise<AppSources>>('APP_SOURCES_TOKEN');

/** Brings what scripts can use of the app, when the first of them runs. */
export const SCRIPT_LIBRARIES_TOKEN = new InjectionToken<() => Promise<object>>('SCRIPT_LIBRARIES_TOKEN');
