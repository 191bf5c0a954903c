/*
 * Typed keys for the injector: one for the builder's settings, one for a function that loads page
 * support.
 */
import type { BuilderProperty } from '@framework/downloads/endpoints';
import { InjectionToken } from '@framework/injector';
import type { PageSupport } from './page-support';

export const BUILDER_PROPERTY_TOKEN = new InjectionToken<BuilderProperty>('BUILDER_PROPERTY_TOKEN');

export const PAGE_SUPPORT_TOKEN = new InjectionToken<() => Promise<PageSupport>>('PAGE_SUPPORT_TOKEN');
