import type { AnalyticsSource } from '@framework/domains/analytics/records';
import { appAnalytics } from './app-analytics';

const { logTesselEvent } = appAnalytics.screen;

/** Counts what happens on screens of the builder. */
export const builderAnalytics: AnalyticsSource = {
  click: logTesselEvent,
  // Editors needn't say what kind of event that is.
  screenview: (event) => logTesselEvent({ eventType: 'screen_view', ...event }),
  genericEvent: logTesselEvent,
};
