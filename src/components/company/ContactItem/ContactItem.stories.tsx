/*
 * Shows contacts for a phone, WhatsApp and email at a limited width; only WhatsApp sets a colour
 * for its icon.
 */
import { ContactItem } from './ContactItem';

export default {
  title: 'ContactItem',
  component: ContactItem,
  args: { icon: 'phone', text: '(19) 3555-0100', maxWidth: 358 },
};

export const Phone = {};
export const WhatsApp = {
  args: { icon: 'whatsapp', iconType: 'brands', text: '(19) 95550-0100', iconColor: '#25D366' },
};
export const Email = { args: { icon: 'envelope', iconType: 'regular', text: 'atendimento@mercadovila.example.com' } };
