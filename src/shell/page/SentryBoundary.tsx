import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { TouchBoundary } from '@/platform/vendors/sentry';
import { captureException } from '@/services/telemetry/sentry';
import { Fallback } from './Fallback';

type Props = PropsWithChildren<{ hideBackButton?: boolean }>;

/** Reports a failure while drawing and shows the error screen in place of what failed. */
export class SentryBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    captureException(error, { extra: { componentStack } });
  }

  render() {
    if (this.state.hasFailed) return <Fallback hideBackButton={this.props.hideBackButton} />;
    return <TouchBoundary>{this.props.children}</TouchBoundary>;
  }
}
