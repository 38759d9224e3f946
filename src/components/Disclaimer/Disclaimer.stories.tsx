/*
 * Shows the notice with two messages, first in a fixed grey, then bold in the retailer's colour.
 */
import { Disclaimer } from './Disclaimer';

export default {
  title: 'Disclaimer',
  component: Disclaimer,
  args: { title: 'Atenção', messages: ['Leve um documento com foto.', 'Retire em até dois dias.'], color: 'gray.700' },
};

export const Basic = {};
export const RetailerColor = { args: { negative: true, bold: true } };
