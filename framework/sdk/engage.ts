/** Analytics and the banners of a shop together, for apps that take both. */

export * from '@framework/analytics';
export * from '@framework/components/banners/with-cms-provider';
export * from '@framework/content-management';
