import { Children, isValidElement, type ReactNode } from 'react';

interface CaseProps {
  condition: boolean;
  children?: ReactNode;
}

const Case = ({ condition, children }: CaseProps) => (condition ? children : null);
const Default = ({ children }: { children?: ReactNode }) => children;

/** Shows the first `Case` that holds, wherever the `Default` stands. */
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
