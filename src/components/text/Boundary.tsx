import { Component, type ErrorInfo, type ReactNode } from 'react';
import { takeWords } from '@/native/page/errorWords';
import { handleComponentError } from '@/session/errorHandler';
import { reportError } from '@/session/reportError';

interface BoundaryProps {
  /** The name of the part, for error reports. */
  where: string;
  /** Drawn instead of the part. `retry` draws the part again. */
  fallback: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** If a part of a page crashes, only that part is lost. React needs a class for this. */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError(error: unknown) {
    // React is about to write it to the device's log.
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
