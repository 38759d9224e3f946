import { cloneElement, type ReactElement, type ReactNode } from 'react';

interface ProviderWrapperProps {
  /** The first one outermost. */
  providers: ReactElement<{ children?: ReactNode }>[];
  children?: ReactNode;
}

/** Wraps its children in a list of providers, which saves nesting them in JSX. */
export const ProviderWrapper = ({ providers, children }: ProviderWrapperProps) =>
  providers.reduceRight<ReactNode>((content, provider) => cloneElement(provider, undefined, content), children);
