import { catalogueState } from './data/catalogue';
import { messageState } from './data/messages';
import { peopleState } from './data/people';
import { placeState } from './data/places';
import { retailerState } from './data/retailer';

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
});

export type State = ReturnType<typeof initialState>;
