import { Children, isValidElement, type ReactNode } from 'react';

interface CaseProps {
  condition: boolean;
  children?: ReactNode;
}

const Case = ({ condition, children }: CaseProps) => (condition ? children : null);
const Default = ({ children }: { children?: ReactNode }) => children;

/** Shows the first `Case` whose condition is true or, without one, the last `Default`, in whatever order they are. */
function Root({ children }: { children?: ReactNode }) {
  let fallback: ReactNode = null;
  for (const child of Children.toArray(children)) {
    if (!isValidElement<CaseProps>(child)) continue;
    if (child.type === Case && child.props.condition) return child;
    if (child.type === Default) fallback = child;
  }
  return fallback;
}

export const Visibility = { Root, Case, Default };
