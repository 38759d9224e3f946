import type { Domain } from './domain';
import { pictures } from './pictures';
import { account } from './rules/account';
import { catalogue } from './rules/catalogue';
import { messages } from './rules/messages';
import { places } from './rules/places';
import { retailer } from './rules/retailer';
import { tracking } from './rules/tracking';

export const domains: Domain[] = [pictures, retailer, places, account, messages, tracking, catalogue];

/** Joins what all subjects give of one kind. */
function joined<Kind extends 'actions' | 'routes'>(kind: Kind) {
  const all: Required<Domain>[Kind] = {};
  for (const domain of domains)
    for (const [name, part] of Object.entries(domain[kind] ?? {})) {
      if (name in all) throw new Error(`Two subjects give "${name}"`);
      Object.assign(all, { [name]: part });
    }
  return all;
}

export const actions = joined('actions');
export const routes = joined('routes');
