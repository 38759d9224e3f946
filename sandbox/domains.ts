import type { Domain } from './domain';
import { pictures } from './pictures';
import { account } from './rules/account';
import { messages } from './rules/messages';
import { places } from './rules/places';
import { retailer } from './rules/retailer';
import { tracking } from './rules/tracking';

export const domains: Domain[] = [pictures, retailer, places, account, messages, tracking];
