/*
 * Shows the warning with a text of two sentences.
 */
import { Warning } from './Warning';

export default {
  title: 'Warning',
  component: Warning,
  args: { text: 'O horário de entrega mudou. Confira antes de continuar.' },
};

export const Basic = {};
