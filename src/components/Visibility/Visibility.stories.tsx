/*
 * Shows one of two texts for a cart, chosen by the `isEmpty` arg.
 */
import { Text } from '@/components/Text/Text';
import { Visibility } from './Visibility';

const { Root, Case, Default } = Visibility;

/**
 * The default needs no condition of its own: it's shown as soon as `isEmpty` is false.
 */
function Cart({ isEmpty }: { isEmpty: boolean }) {
  return (
    <Root>
      <Case condition={isEmpty}>
        <Text raw>Carrinho vazio</Text>
      </Case>
      <Default>
        <Text raw>3 itens no carrinho</Text>
      </Default>
    </Root>
  );
}

export default { title: 'Visibility', component: Cart, args: { isEmpty: true } };

export const FirstCase = {};
export const Otherwise = { args: { isEmpty: false } };
