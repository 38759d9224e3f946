import { cloneElement, type ReactElement, type ReactNode } from 'react';

interface ProviderWrapperProps {
  /** The first one outermost. */
  providers: ReactElement<{ children?: ReactNode }>[];
  children?: ReactNode;
}

/** Nests a list of providers around its children, so that the code needn't nest them. */
export const ProviderWrapper = ({ providers, children }: ProviderWrapperProps) =>
  providers.reduceRight<ReactNode>((content, provider) => cloneElement(provider, undefined, content), children);
