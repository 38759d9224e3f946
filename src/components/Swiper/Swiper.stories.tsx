/*
 * Shows the swiper filling the screen, with three steps of which the last brings its own button.
 */
import { Button } from '@/components/Button/Button';
import { Swiper } from './Swiper';

const steps = [
  { title: 'Boas-vindas', text: 'Economize na loja e compre sem sair de casa.' },
  { title: 'Ative suas ofertas', text: 'Toque em uma oferta para ativá-la e diga seu CPF no caixa.' },
  {
    title: 'Como você quer começar?',
    text: 'Você pode mudar depois.',
    addInContent: <Button>screen.tutorial.buy_online</Button>,
  },
];

export default {
  title: 'Swiper',
  component: Swiper,
  args: { steps },
  parameters: { layout: 'fullscreen' },
};

export const Basic = {};
/**
 * Pages count from 0, so 2 is the last of the three.
 */
export const FromTheLast = { args: { from: 2 } };
/**
 * Without steps the placeholder stays.
 */
export const Loading = { args: { steps: [] } };
