/*
 * Shows a group of products full, with few pictures, with a footer, and as its placeholder.
 */
import { ProductsGroup } from './ProductsGroup';
import { ProductsGroupShimmer } from './ProductsGroupShimmer';

/**
 * Null pictures keep the stories free of network images; each still gets a card.
 */
const pictures = Array.from({ length: 6 }, () => null);

export default {
  title: 'ProductsGroup',
  component: ProductsGroup,
  args: { title: 'Faxina em dia', productsImages: pictures, showSeeMoreButton: false },
  argTypes: { onPress: { action: 'press' } },
  parameters: { layout: 'wide' },
};

export const Basic = {};
/**
 * Two pictures leave the other columns empty.
 */
export const Few = { args: { productsImages: pictures.slice(0, 2) } };
export const WithFooter = {
  args: { showSeeMoreButton: true, footerText: 'Compre um destes produtos e ganhe um número da sorte' },
};
/**
 * The decorator ignores the story it's given, so only the placeholder renders.
 */
export const Loading = { decorators: [() => <ProductsGroupShimmer />] };
