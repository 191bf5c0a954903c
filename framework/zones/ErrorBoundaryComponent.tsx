import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import type { PropsWithChildren } from 'react';

/** Where one of its children fails, all of them are missing. */
export const ErrorBoundaryComponent = ({ children }: PropsWithChildren) => (
  <FailureBoundary>{children}</FailureBoundary>
);
