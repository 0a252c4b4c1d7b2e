import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { TouchBoundary } from '@/platform/vendors/sentry';
import { captureException } from '@/services/telemetry/sentry';
import { Fallback } from './Fallback';

type Props = PropsWithChildren<{ hideBackButton?: boolean; fallback?: ReactNode }>;

/** The error boundary: reports what fails while drawing, and shows the error screen or `fallback` in its place. */
export class SentryBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    captureException(error, { extra: { componentStack } });
  }

  render() {
    const { fallback, hideBackButton, children } = this.props;
    if (this.state.hasFailed) return fallback ?? <Fallback hideBackButton={hideBackButton} />;
    return fallback ? children : <TouchBoundary>{children}</TouchBoundary>;
  }
}
