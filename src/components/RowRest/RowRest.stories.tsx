/*
 * Shows a text sharing a wrapping row with a button, first with a small basis and then with a
 * large one.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { RowRest } from './RowRest';

const Row = (props: { least: number }) => (
  <Container flexDirection="row" flexWrap="wrap" gap="t3">
    <RowRest {...props}>
      <Text raw>Ativado 27/12/26 às 10:00</Text>
    </RowRest>
    <Button>Desativar cupom</Button>
  </Container>
);

export default { title: 'RowRest', component: Row, args: { least: 64 } };

export const Basic = {};
/**
 * At 400 points a row narrower than that plus the gap and the button has to wrap.
 */
export const Broken = { args: { least: 400 } };
