import { Container } from '@/components/Container/Container';

export const HANDLE_HEIGHT = 24;

/** The short bar that shows that a sheet can be dragged. */
export const DragHandle = () => (
  <Container height={HANDLE_HEIGHT} alignItems="center" justifyContent="center">
    <Container width={36} height={4} borderRadius={2} bg="gray.400" />
  </Container>
);
