/*
 * Shows StoreCard with a near and a far store, selected, and without a distance.
 */
import { StoreCard } from './StoreCard';

export default {
  title: 'StoreCard',
  component: StoreCard,
  args: {
    name: 'Mercado Vila Jardim das Acácias',
    address: 'Avenida dos Ipês Amarelos, 1780, Jardim das Acácias, Santa Aurora - SP',
    distance: 850,
  },
  argTypes: { onPress: { action: 'chose the store' } },
};

/**
 * 850 m stays in metres.
 */
export const Near = {};
/**
 * Above 1000 m it's rounded to kilometres: 12.6 becomes 13 km.
 */
export const Far = { args: { distance: 12_600 } };
export const Selected = { args: { isSelected: true } };
export const WithoutDistance = { args: { distance: undefined } };
