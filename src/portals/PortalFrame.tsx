import { TouchBoundary } from '@platform/crash-reporter';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import type { ReactNode } from 'react';

interface PortalFrameProps {
  /** Of the screen labels. */
  screenName: string;
  children: ReactNode;
}

/** Around a screen: each of its views is reported, and crash reports know where a touch was. */
export function PortalFrame({ screenName, children }: PortalFrameProps) {
  useScreenTrack({ screenName });
  return <TouchBoundary label={screenName}>{children}</TouchBoundary>;
}
