import { cartState } from './data/cart';
import { cashbackState } from './data/cashback';
import { catalogueState } from './data/catalogue';
import { clubHomeState } from './data/clubHome';
import { listState } from './data/lists';
import { messageState } from './data/messages';
import { offerState } from './data/offers';
import { orderState } from './data/orders';
import { peopleState } from './data/people';
import { placeState } from './data/places';
import { pointsState } from './data/points';
import { purchaseState } from './data/purchases';
import { raffleState } from './data/raffles';
import { retailerState } from './data/retailer';
import { walletState } from './data/wallet';

export type Options = {
  /** How many products the catalogue holds. */
  products?: number;
};

/** Everything that can change while the sandbox runs. Each subject has one entry, built by its file in `data`. */
export const initialState = (options: Options) => ({
  ...retailerState(),
  ...placeState(),
  ...peopleState(),
  ...messageState(),
  ...catalogueState(options.products),
  ...cartState(),
  ...orderState(),
  ...cashbackState(),
  ...listState(),
  ...pointsState(),
  ...purchaseState(),
  ...raffleState(),
  ...walletState(),
  ...offerState(),
  ...clubHomeState(),
});

export type State = ReturnType<typeof initialState>;
