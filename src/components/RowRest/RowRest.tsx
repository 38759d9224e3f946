import { useWindowDimensions } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';

interface RowRestProps extends ContainerProps {
  /** The width that it needs while letters have their usual size. */
  least: number;
}

/**
 * Takes what the others leave of a row that wraps. Where larger letters leave it too little, the row breaks.
 * It mustn't shrink: in React Native a row whose only flexible part can shrink never breaks.
 */
export const RowRest = ({ least, ...props }: RowRestProps) => (
  <Container flexGrow={1} flexBasis={least * useWindowDimensions().fontScale} maxWidth="100%" {...props} />
);
