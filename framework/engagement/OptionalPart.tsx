import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import type { ReactNode } from 'react';

const drawNothing = () => null;

/** What can't be drawn is missing, and its neighbours stand. */
export const OptionalPart = ({ children }: { children: ReactNode }) => (
  <FailureBoundary renderFailure={drawNothing}>{children}</FailureBoundary>
);
