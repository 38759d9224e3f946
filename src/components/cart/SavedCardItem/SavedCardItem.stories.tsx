/*
 * Shows a saved card in its valid, loading and expired states, with both presses logged as
 * actions.
 */
import { SavedCardItem } from './SavedCardItem';

/**
 * The distant year keeps the card valid; `Expired` replaces only the date.
 */
const data = { id: '1', brand: 'Visa', cardNumber: '**** **** **** 1234', expirationDate: '12/2099' };

export default {
  title: 'SavedCardItem',
  component: SavedCardItem,
  args: { data },
  argTypes: { onPress: { action: 'pressed the card' }, onDeletePress: { action: 'pressed the delete button' } },
};

export const Basic = {};
export const Loading = { args: { loading: true } };
export const Expired = { args: { data: { ...data, expirationDate: '01/2020' } } };
