/*
 * Shows StoreItem with distances on both sides of 1000 m, and without a distance or a position.
 */
import { StoreItem } from './StoreItem';

const store = { name: 'Mercado Vila Centro', address: 'Rua das Palmeiras, 250, Centro, Santa Aurora - SP' };

export default {
  title: 'StoreItem',
  component: StoreItem,
  args: { storeWithDistance: { store, distance: 2500 }, showDistance: true, index: 0 },
  argTypes: { onPress: { action: 'pressed' } },
};

/**
 * 2500 m is rounded up to 3 km.
 */
export const Far = {};
export const Near = { args: { storeWithDistance: { store, distance: 1000 } } };
/**
 * The circle stays and shows "-" over "km".
 */
export const WithoutCoordinates = { args: { storeWithDistance: { store } } };
/**
 * The circle is left out although a distance is given.
 */
export const WithoutPosition = { args: { showDistance: false } };
