/*
 * Renders one story with its edited props inside an error boundary. Edited args override the
 * story's own, callbacks are wrapped to report to onCall, and a reduce then nests the decorators
 * around the component, passing content inwards through a context.
 */
import { createContext, useContext, type ReactNode } from 'react';
import type { Story } from './catalogue';
import { StoryErrorBoundary } from './StoryErrorBoundary';

interface StoryViewProps {
  story: Story;
  /** The props that were edited. */
  args?: Story['args'];
  onCall?: (name: string, values: unknown[]) => void;
}

export function StoryView({ story, args, onCall }: StoryViewProps) {
  const props = { ...story.args, ...args };
  for (const [prop, name] of Object.entries(story.actions)) {
    // Read before the next line replaces it: the wrapper would otherwise call itself without end.
    const own = props[prop];
    props[prop] = (...values: unknown[]) => {
      onCall?.(name, values);
      return typeof own === 'function' ? own(...values) : undefined;
    };
  }
  return (
    <StoryErrorBoundary>
      {story.decorators.reduce<ReactNode>(
        (inner, decorator) => (
          <Decorated decorator={decorator}>{inner}</Decorated>
        ),
        <story.component {...props} />,
      )}
    </StoryErrorBoundary>
  );
}

const Inner = createContext<ReactNode>(null);
/** Always the same component, so that what a decorator wraps keeps its state when props change. */
const ShownStory = () => useContext(Inner);

/**
 * Calls the decorator as a plain function, with ShownStory standing for whatever this level wraps.
 */
const Decorated = ({ decorator, children }: { decorator: Story['decorators'][number]; children: ReactNode }) => (
  <Inner value={children}>{decorator(ShownStory)}</Inner>
);
