import { captureException, init } from '@sentry/react-native';

export { TouchBoundary } from './TouchBoundary';

export interface CrashReporterOptions {
  /** The address that reports go to; without one nothing is reported. */
  dsn?: string;
  /** The share of the app's traces that is sent along, from 0 to 1. */
  tracesSampleRate: number;
}

/** Where reports and traces name the address of a request, or a part of it. */
const addressFields = ['url', 'url.full', 'http.url', 'http.query', 'http.fragment'];

/** What follows the path may tell who the shopper is, or let others act for them. */
function removeParameters(data: Record<string, unknown> = {}): void {
  for (const name of addressFields) {
    const address = data[name];
    if (typeof address === 'string') data[name] = address.replace(/[?#].*$/s, '');
  }
}

/** Uncaught errors are reported from here on. */
export const startCrashReporter = (options: CrashReporterOptions): void =>
  init({
    ...options,
    // iPhones would note each request a second time, with its whole address.
    enableNetworkBreadcrumbs: false,
    beforeBreadcrumb: (breadcrumb) => {
      removeParameters(breadcrumb.data);
      return breadcrumb;
    },
    beforeSendSpan: (span) => {
      removeParameters(span.data);
      return span;
    },
  });

export function reportError(error: unknown): void {
  captureException(error);
}
