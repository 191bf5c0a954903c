import { reportError } from '@platform/crash-reporter';
import { Component, type ReactNode } from 'react';

/** What the view in place of something that failed is given. */
export interface FailureProps {
  retry: () => void;
  /** The way out of a modal: the one that it had is gone. */
  close?: () => void;
}

interface FailureBoundaryProps {
  children: ReactNode;
  /** Without it, what has failed is missing, and its neighbours stand. */
  renderFailure?: (retry: () => void) => ReactNode;
  /** What the children draw. They get another try when it has changed. */
  subject?: unknown;
}

interface FailureBoundaryState {
  hasFailed: boolean;
  subject?: unknown;
}

/** Keeps what fails from taking the whole app along. */
export class FailureBoundary extends Component<FailureBoundaryProps, FailureBoundaryState> {
  state: FailureBoundaryState = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  static getDerivedStateFromProps = ({ subject }: FailureBoundaryProps, state: FailureBoundaryState) =>
    subject === state.subject ? null : { hasFailed: false, subject };

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    const { children, renderFailure } = this.props;
    return this.state.hasFailed ? renderFailure?.(() => this.setState({ hasFailed: false })) : children;
  }
}
