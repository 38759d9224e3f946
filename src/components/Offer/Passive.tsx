import { Container, type ContainerProps } from '@/components/Container/Container';

/** Only to be seen: touches go through it to the card, whose own button lies below. */
export const Passive = ({ style, ...props }: ContainerProps) => (
  <Container {...props} style={[{ pointerEvents: 'none' }, style]} />
);
