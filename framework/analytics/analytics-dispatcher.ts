import { Analytics } from './analytics';
import type { AnalyticsProvider } from './analytics-provider';

/** The dispatcher of published pages, over the analytics services that editors have connected with the app. */
export class AnalyticsDispatcher extends Analytics {
  constructor({ adaptors }: { adaptors: readonly AnalyticsProvider[] }) {
    super(adaptors);
  }
}
