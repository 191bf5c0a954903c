import { breadcrumbs } from './breadcrumbs.web';
import type { CrashReporterOptions } from './crash-reporter';
import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';

export { TouchBoundary } from './TouchBoundary';

export type Port = SamePort<typeof import('./crash-reporter'), typeof import('./crash-reporter.web')>;

const record = sdkCalls('crashes');

const describe = (error: unknown) =>
  error instanceof Error
    ? { name: error.name, message: error.message, stack: error.stack }
    : { name: typeof error, message: String(error) };

export const reportError = (error: unknown) => record('reportError', describe(error), [...breadcrumbs]);

export function startCrashReporter(options: CrashReporterOptions) {
  record('startCrashReporter', options);
  // An error in a script from elsewhere comes as its message only.
  window.addEventListener('error', ({ error, message }) => reportError(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => reportError(reason));
}
