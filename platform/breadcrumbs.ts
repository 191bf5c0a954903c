import { addBreadcrumb } from '@sentry/react-native';

/** Notes a touch for the next crash report. */
export const leaveBreadcrumb = (label: string): void =>
  addBreadcrumb({ category: 'touch', type: 'user', message: label });
