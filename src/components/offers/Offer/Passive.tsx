/*
 * A container with a fixed touch style, which replaces a caller's `style`.
 */
import { Container, type ContainerProps } from '@/components/Container/Container';
import { touches } from './touches';

export const Passive = (props: ContainerProps) => <Container {...props} style={touches.through} />;
