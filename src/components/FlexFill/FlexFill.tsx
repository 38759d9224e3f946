import { useWindowDimensions } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';

interface FlexFillProps extends ContainerProps {
  /** The width that it needs at the default font size. */
  baseWidth: number;
}

/**
 * Fills the rest of a wrapping row. The width that it needs grows with the font size, so that large text moves to a
 * line of its own. It mustn't shrink: in React Native, a row whose only flexible item can shrink never wraps.
 */
export const FlexFill = ({ baseWidth, ...props }: FlexFillProps) => (
  <Container flexGrow={1} flexBasis={baseWidth * useWindowDimensions().fontScale} maxWidth="100%" {...props} />
);
