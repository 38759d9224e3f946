import { Component, type ReactNode } from 'react';
import { captureError } from '@/analytics/crashReports';
import { ErrorPage } from '@/components/ErrorModal/ErrorPage';

interface ErrorBoundaryProps {
  onError?: () => void;
  children: ReactNode;
}

/** Reports a render error and shows an error page in place of its children. Trying again remounts them. */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureError(error);
    this.props.onError?.();
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorPage onPress={() => this.setState({ hasFailed: false })} />;
  }
}
