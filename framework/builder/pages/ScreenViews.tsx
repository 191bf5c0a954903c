import type { ScreenValue } from '@framework/builder/service/documents';
import { useObservableEagerState } from '@framework/cellary';
import { useAnalyticsInstances } from '@framework/domains/analytics';
import type { AnalyticsEvent } from '@framework/domains/analytics/records';
import { isRecord } from '@framework/is-record';
import { mapEach } from '@framework/map-each';
import { useEffect, useEffectEvent } from 'react';
import type { DynamicContent } from './dynamic-content';

interface ScreenViewProps {
  values?: readonly ScreenValue[];
  onView: (event: AnalyticsEvent) => void;
}

/** Reports with the values of each loading, which are a new list. */
function ScreenView({ values, onView }: ScreenViewProps) {
  const report = useEffectEvent(onView);
  useEffect(() => {
    const event = mapEach(values, ({ name, value }) => name === 'analytics' && value).find(isRecord);
    if (event) report(event);
  }, [values]);
  return null;
}

/**
 * Tells all analytics services that a published screen is seen, also those that come after it. Apart from the page,
 * which would be drawn again with every change of the store.
 */
export function ScreenViews({ dynamicContent }: { dynamicContent: DynamicContent }) {
  const values = useObservableEagerState(dynamicContent.screendata$);
  const { getAnalyticsInstances } = useAnalyticsInstances();
  return getAnalyticsInstances().map(({ id, dispatchAnalyticsScreenViewEvent }) => (
    <ScreenView key={id} values={values} onView={dispatchAnalyticsScreenViewEvent} />
  ));
}
