/*
 * Storybook entries for `Collapse`, all with the same paragraph as content.
 */
import { Text } from '@/components/Text/Text';
import { Collapse } from './Collapse';

const children = (
  <Text raw fontSize="md">
    Arroz branco longo fino tipo 1, colhido e embalado no Rio Grande do Sul. Conserve em lugar seco e fresco. Depois de
    aberto, guarde num pote fechado e consuma em até trinta dias.
  </Text>
);

export default { title: 'Collapse', component: Collapse, args: { title: 'Descrição', children } };

export const Basic = {};
/**
 * Reads 'Ver menos' at first and 'Ver mais' once closed, as `closeTitle` replaces `title` while
 * it's open.
 */
export const Open = { args: { isInitialOpen: true, closeTitle: 'Ver menos', title: 'Ver mais' } };
export const ContentAbove = { args: { isInitialOpen: true, contentLocation: 'top' } };
export const WithoutIcon = { args: { hasIcon: false } };
