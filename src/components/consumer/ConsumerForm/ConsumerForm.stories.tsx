/*
 * Shows the form for a person and, with a 14-digit document, for a company.
 */
import { ConsumerForm } from './ConsumerForm';

export default {
  title: 'ConsumerForm',
  component: ConsumerForm,
  args: { type: 'natural', show: true, document: '52998224725', onSubmit: () => {} },
};

export const Person = {};
export const Company = { args: { type: 'legal', document: '11222333000181' } };
