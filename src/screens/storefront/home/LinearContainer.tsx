import type { ReactNode } from 'react';
import { Gradient } from '@/components/Gradient/Gradient';
import { composeClientColors, useTheme } from '@/theme';

/** The ground of the home's header, in the scheme that the retailer chose. */
export function useHeaderColor() {
  const { colors, components } = useTheme();
  return composeClientColors(colors, components.header)?.backgroundColor ?? colors.white;
}

interface LinearContainerProps {
  disableGradient?: boolean;
  /** Without the gradient it has the header's colour, in place of none. */
  colorSchemeWhenDisable?: boolean;
  children: ReactNode;
}

/** A block in which the header's colour fades into the page's. */
export function LinearContainer({ disableGradient, colorSchemeWhenDisable, children }: LinearContainerProps) {
  const { backgroundDefault } = useTheme().colors;
  const headerColor = useHeaderColor();
  const plain = colorSchemeWhenDisable ? headerColor : 'transparent';
  return <Gradient colors={disableGradient ? [plain, plain] : [headerColor, backgroundDefault]}>{children}</Gradient>;
}
