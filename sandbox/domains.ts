/*
 * Lists the parts of the back end and merges their actions and routes into two flat tables by
 * name. The merging runs while the module loads, so a name defined twice stops the start. Queries,
 * mutations and computed fields stay in the `domains` entries, from which execute.ts attaches them
 * to the schema.
 */
import type { Domain } from './domain';
import { pictures } from './pictures';
import { account } from './rules/account';
import { addresses } from './rules/addresses';
import { cashback } from './rules/cashback';
import { cart } from './rules/cart';
import { catalogue } from './rules/catalogue';
import { checkout } from './rules/checkout';
import { clubHome } from './rules/clubHome';
import { delivery } from './rules/delivery';
import { economizer } from './rules/economizer';
import { lists } from './rules/lists';
import { messages } from './rules/messages';
import { offers } from './rules/offers';
import { orders } from './rules/orders';
import { partners } from './rules/partners';
import { payment } from './rules/payment';
import { places } from './rules/places';
import { points } from './rules/points';
import { profile } from './rules/profile';
import { raffles } from './rules/raffles';
import { recovery } from './rules/recovery';
import { retailer } from './rules/retailer';
import { tracking } from './rules/tracking';
import { wallet } from './rules/wallet';

export const domains: Domain[] = [
  pictures,
  retailer,
  places,
  account,
  recovery,
  profile,
  addresses,
  partners,
  messages,
  tracking,
  catalogue,
  cart,
  delivery,
  payment,
  checkout,
  orders,
  cashback,
  economizer,
  lists,
  points,
  raffles,
  offers,
  clubHome,
  wallet,
];

/** Merges the actions or the routes of all subjects. */
function merged<Kind extends 'actions' | 'routes'>(kind: Kind) {
  const all: Required<Domain>[Kind] = {};
  for (const domain of domains)
    for (const [name, part] of Object.entries(domain[kind] ?? {})) {
      // Without this check the later subject would silently replace the earlier one, and the order
      // of `domains` would matter. It compares whole names, so two route prefixes of which one
      // begins with the other both pass.
      if (name in all) throw new Error(`Two subjects define "${name}"`);
      Object.assign(all, { [name]: part });
    }
  return all;
}

export const actions = merged('actions');
export const routes = merged('routes');
