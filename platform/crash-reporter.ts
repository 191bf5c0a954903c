import { captureException, init } from '@sentry/react-native';

export { TouchBoundary } from './TouchBoundary';

export interface CrashReporterOptions {
  /** The address that reports go to; without one nothing is reported. */
  dsn?: string;
  /** The share of the app's traces that is sent along, from 0 to 1. */
  tracesSampleRate: number;
}

/** Uncaught errors are reported from here on. */
export const startCrashReporter = (options: CrashReporterOptions): void => init(options);

export function reportError(error: unknown): void {
  captureException(error);
}
