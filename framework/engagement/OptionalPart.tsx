import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import type { ReactNode } from 'react';

const drawNothing = () => null;

interface OptionalPartProps {
  /** What is drawn. Once it comes anew, it may have been mended. */
  record?: object;
  children: ReactNode;
}

/** What can't be drawn is missing, and its neighbours stand. */
export const OptionalPart = ({ record, children }: OptionalPartProps) => (
  <FailureBoundary subject={record} renderFailure={drawNothing}>
    {children}
  </FailureBoundary>
);
