/*
 * Supplies push messages, each a single record whether it's meant for one person or for everybody,
 * with its readers kept in the record itself. `messageState` builds the records anew on each call,
 * so a reader added to one result doesn't show up in the next.
 */
import { dayAt } from '../dates';
import type { Data } from '../domain';
import type { ActionLink, PushMessage } from '../types.generated';
import { ids } from './people';

export type MessageRecord = Data<PushMessage> & {
  id: string;
  createdAt: string;
  /** Null if it's for everybody. */
  personId: string | null;
  /** The ids of the people who have read it; the empty string for guests. */
  readBy: string[];
};

const page = (to: string): ActionLink => ({ __typename: 'ActionInternalPage', to });

/**
 * Listed newest first, by day offsets from 0 down to -9. Nothing here sorts them, so a new message
 * has to be put in its place by hand.
 */
const messages = (): MessageRecord[] => [
  {
    id: 'm-1',
    title: 'Feira fresca hoje',
    body: 'Frutas, verduras e legumes com até 30% de desconto até as 20h.',
    createdAt: dayAt(0, '08:00'),
    appAction: page('club_offers'),
    personId: null,
    readBy: [],
  },
  {
    id: 'm-2',
    title: 'Seu cashback está liberado',
    body: 'Ative o saldo no aplicativo e use na próxima compra.',
    createdAt: dayAt(-1, '18:30'),
    appAction: page('cashback'),
    personId: ids.ana,
    readBy: [],
  },
  {
    id: 'm-3',
    title: 'Chegou o encarte da semana',
    body: 'Confira as ofertas válidas em todas as lojas.',
    createdAt: dayAt(-4, '09:15'),
    appAction: page('flyer_screen'),
    personId: null,
    readBy: [ids.ana],
  },
  {
    id: 'm-4',
    title: 'Horário especial no feriado',
    body: 'Nossas lojas abrem das 8h às 14h.',
    createdAt: dayAt(-9, '12:00'),
    appAction: null,
    personId: null,
    readBy: [ids.ana],
  },
];

export const messageState = () => ({ messages: messages() });
