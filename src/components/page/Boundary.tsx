import { Component, type ErrorInfo, type ReactNode } from 'react';
import { takeWords } from '@/native/page/errorWords';
import { handleComponentError } from '@/session/errorHandler';
import { reportError } from '@/session/reportError';

interface BoundaryProps {
  /** Names the part, for the report. */
  where: string;
  /** Stands in its place. `retry` draws it anew. */
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** An answer that a part of a page can't draw costs that part, not the app. React has no function form of this. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError(error: unknown) {
    // React writes it into the device's log next.
    takeWords(error);
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown, info: ErrorInfo) {
    handleComponentError(error, info, this.props.where);
    reportError(error, this.props.where);
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.fallback(this.retry) : this.props.children;
  }
}
