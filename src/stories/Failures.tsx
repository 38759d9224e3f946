import { Component, type ReactNode } from 'react';
import { Text } from '@/components/Text/Text';

/** A story that fails says so in its own place. */
export class Failures extends Component<{ children: ReactNode }> {
  state: { error?: unknown } = {};
  static getDerivedStateFromError = (error: unknown) => ({ error });

  render() {
    if (!this.state.error) return this.props.children;
    return (
      <Text raw color="danger.color">
        {String(this.state.error)}
      </Text>
    );
  }
}
