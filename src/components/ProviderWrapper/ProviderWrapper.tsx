import { cloneElement, type ReactElement, type ReactNode } from 'react';

interface ProviderWrapperProps {
  /** The first one outermost. */
  providers: ReactElement<{ children?: ReactNode }>[];
  children?: ReactNode;
}

/** Many providers around one content, without their staircase. */
export const ProviderWrapper = ({ providers, children }: ProviderWrapperProps) =>
  providers.reduceRight<ReactNode>((content, provider) => cloneElement(provider, undefined, content), children);
