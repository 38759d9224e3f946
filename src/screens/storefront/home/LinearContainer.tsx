import type { ReactNode } from 'react';
import { Gradient } from '@/components/Gradient/Gradient';
import { useHeaderScheme, useTheme } from '@/theme';

interface LinearContainerProps {
  disableGradient?: boolean;
  /** Without the gradient, it uses the header's colour instead of none. */
  colorSchemeWhenDisable?: boolean;
  children: ReactNode;
}

/** A block in which the header's colour fades into the page's. */
export function LinearContainer({ disableGradient, colorSchemeWhenDisable, children }: LinearContainerProps) {
  const { backgroundDefault } = useTheme().colors;
  const headerColor = useHeaderScheme().backgroundColor;
  const plain = colorSchemeWhenDisable ? headerColor : 'transparent';
  return <Gradient colors={disableGradient ? [plain, plain] : [headerColor, backgroundDefault]}>{children}</Gradient>;
}
