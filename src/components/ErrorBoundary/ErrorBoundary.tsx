import { Component, type ReactNode } from 'react';
import { captureProblem } from '@/analytics/crashReports';
import { ErrorPage } from '@/components/ErrorModal/ErrorPage';

interface ErrorBoundaryProps {
  onError?: () => void;
  children: ReactNode;
}

/** A failure while drawing is reported and takes no more than what stands inside; another try draws that anew. */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureProblem(error);
    this.props.onError?.();
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return <ErrorPage onPress={() => this.setState({ hasFailed: false })} />;
  }
}
