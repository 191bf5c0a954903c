export { AdobeAnalyticsProvider } from './adobe-provider';
export * as AnalyticsTypes from './analytics';
export { Analytics } from './analytics';
export { AnalyticsProvider } from './analytics-provider';
export { GoogleAnalyticsProvider } from './google/google-analytics-provider';
export { LeanplumProvider } from './leanplum-provider';
