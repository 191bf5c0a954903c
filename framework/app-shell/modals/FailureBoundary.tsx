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
  renderFailure: (retry: () => void) => ReactNode;
}

/** Keeps a screen or a modal that fails from taking the whole app along. */
export class FailureBoundary extends Component<FailureBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    const { children, renderFailure } = this.props;
    return this.state.hasFailed ? renderFailure(() => this.setState({ hasFailed: false })) : children;
  }
}
