/*
 * Places a FlexFill beside a button in a wrapping row, to show when the button stays on the same
 * line.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { FlexFill } from './FlexFill';

const Row = (props: { baseWidth: number }) => (
  <Container flexDirection="row" flexWrap="wrap" gap="t3">
    <FlexFill {...props}>
      <Text raw>Ativado 27/12/26 às 10:00</Text>
    </FlexFill>
    <Button>Desativar cupom</Button>
  </Container>
);

export default { title: 'FlexFill', component: Row, args: { baseWidth: 64 } };

export const Basic = {};
/**
 * Where 400, the gap and the button exceed the row's width, the button moves to the next line.
 */
export const Wrapped = { args: { baseWidth: 400 } };
