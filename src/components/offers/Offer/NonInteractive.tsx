/*
 * Lets touches through to what lies behind; its style replaces a caller's `style`.
 */
import { Container, type ContainerProps } from '@/components/Container/Container';
import { pointerEvents } from './pointerEvents';

export const NonInteractive = (props: ContainerProps) => <Container {...props} style={pointerEvents.none} />;
