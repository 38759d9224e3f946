/*
 * Shows the text component with a translated key by default, and with raw strings for content that
 * isn't a key, such as prices and names.
 */
import { Text } from './Text';

export default {
  title: 'Text',
  component: Text,
  args: { children: 'component.nearestUnit.nearest.text', i18nProps: { storeName: 'Mercado Vila Boa Vista' } },
};

export const Basic = {};
export const Title = { args: { fontSize: '2xl', fontWeight: '600' } };
export const Price = { args: { raw: true, children: 'R$ 1.234,56', fontSize: '3xl', fontWeight: '700' } };
export const OldPrice = {
  args: { raw: true, children: 'R$ 1.499,90', color: 'gray.600', textDecoration: 'line-through' },
};
export const Capitalized = { args: { raw: true, children: 'SÃO JOSÉ DOS CAMPOS', capitalize: true } };
/**
 * The background comes from the same client colours as the scheme's text colour.
 */
export const InRetailerColors = { args: { colorScheme: 'PRIMARY', bg: 'client.primary.backgroundColor', p: 't4' } };
