/*
 * Checks the wording and order of the legend with example offers: a plain one, one with a minimum
 * quantity and one sold by weight.
 */
import { examples, offerWith } from '@/components/offers/Offer/examples';
import { legendOf } from './legendLines';

const commonLines = [
  '● Oferta válida até 31/03 às 23:59, ou enquanto durarem os estoques;',
  '● Sujeito à disponibilidade de estoque;',
  '● Imagem meramente ilustrativa;',
];

test('the conditions of an offer come before the lines that all offers have', () => {
  expect(legendOf(examples.Generic)).toEqual(commonLines);

  const discount = examples.DiscountWithMinimum;
  expect(legendOf(discount)).toEqual(['● Pague R$ 1.049,50 a partir da 2ª unidade;', ...commonLines]);

  const processing_units = {
    __typename: 'ProcessingUnits',
    packaging_unit: 'KG',
    quantity_packaging: 1,
    proportional_amount: 1500,
    proportional_unit: 'ML',
    relative_price: 2.5,
  } as const;
  // WEIGHT turns "2ª unidade" into "2ª Quilograma", and the processing units add a line: 1500 ML
  // at 2.5 become "1.500 Ml por R$ 2,50".
  expect(legendOf(offerWith({ ...discount, product_type: 'WEIGHT', processing_units }))).toEqual([
    '● Pague R$ 1.049,50 a partir do 2ª Quilograma;',
    '● 1.500 Ml por R$ 2,50',
    ...commonLines,
  ]);
});
