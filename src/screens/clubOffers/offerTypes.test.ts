/*
 * Checks both directions of the filter mapping: which offer types a set of modules makes
 * available, and which sales types a selection of them queries.
 */
import { listedTypes } from '@/components/offers/listedTypes';
import { availableTypes, typesToQuery, type OfferType } from './offerTypes';

const on = { active: true };

test.each([
  [undefined, ['flash']],
  [{ points: null, cashback: { active: false } }, ['flash']],
  [{ cashback_percentage: on, points: on }, ['flash', 'cashback', 'points']],
  [{ advanced_discounts: on }, ['flash', 'combo', 'takepay', 'discount']],
])('with the modules %j, the filter has %j', (modules, types) => expect(availableTypes(modules)).toEqual(types));

// Since flash has no sales type of its own, selecting it alone queries the same types as an empty
// selection.
test.each<[OfferType[], string[]]>([
  [[], listedTypes],
  [['flash'], listedTypes],
  [['flash', 'points'], ['points']],
  [
    ['cashback', 'discount'],
    ['cashback_absolute', 'cashback_percentage', 'general', 'percentage'],
  ],
])('selecting %j queries %j', (selected, types) => expect(typesToQuery(selected)).toEqual(types));
