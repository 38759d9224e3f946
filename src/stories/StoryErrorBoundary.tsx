/*
 * Renders its children until one of them throws while rendering.
 */
import { Component, type ReactNode } from 'react';
import { Text } from '@/components/Text/Text';

/** Shows a story's error in place of the story. */
export class StoryErrorBoundary extends Component<{ children: ReactNode }> {
  /**
   * Nothing here resets the error; App.tsx gets a new boundary by changing its key.
   */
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
