import { Component, type ReactNode } from 'react';

import { normalizeError } from '@/core/errors';
import { reportError } from '@/core/tracking/reportError';

interface NonFatalErrorBoundaryProps {
  readonly renderFallback: (error: Error) => ReactNode;
  readonly sendReport?: boolean;
  readonly children?: ReactNode;
}

/** Keeps a failure inside one part of a screen. */
export class NonFatalErrorBoundary extends Component<NonFatalErrorBoundaryProps> {
  override state: { readonly error: Error | null } = { error: null };

  static getDerivedStateFromError(error: unknown) {
    return { error: normalizeError(error) };
  }

  override componentDidCatch(error: unknown) {
    if (this.props.sendReport) reportError(normalizeError(error));
  }

  override render() {
    const { renderFallback, children } = this.props;
    return this.state.error ? renderFallback(this.state.error) : children;
  }
}
