/*
 * Storybook entries for `Carousel`, showing fractional and natural slide widths, a last slide with
 * its own width, a featured slide and an empty list. They share one list of names, rendered by
 * `Slide`.
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { Carousel } from './Carousel';

const products = ['Arroz', 'Feijão', 'Café', 'Leite', 'Pão', 'Queijo', 'Manteiga', 'Açúcar', 'Óleo', 'Macarrão'];

const Slide = ({ name }: { name: string }) => (
  <Touchable accessibilityLabel={name} flexGrow={1} p="t4" minHeight={120} borderRadius={8} bg="gray.200">
    <Text raw>{name}</Text>
  </Touchable>
);

export default {
  title: 'Carousel',
  component: Carousel,
  args: {
    data: products,
    // The names serve as keys, so they must stay unique.
    keyExtractor: (name: string) => name,
    renderItem: (name: string) => <Slide name={name} />,
    paddingHorizontal: 't4',
    slidesPerView: 2.3,
  },
  parameters: { layout: 'wide' },
};

export const Basic = {};
/**
 * Index 7 is 'Açúcar', far enough along for the row to scroll.
 */
export const NaturalWidths = { args: { slidesPerView: undefined, currentIndex: 7 } };
/**
 * The first two slides take the measured width divided by 1.2, the third is 180 wide.
 */
export const LastSlide = { args: { slidesPerView: 1.2, lastItemWidth: 180, data: products.slice(0, 3) } };
export const Featured = {
  args: {
    featuredItem: { id: '1' },
    // Sets its own width, because the carousel doesn't put the featured slide in a sized
    // container.
    renderFeaturedItem: () => (
      <Container width={200} p="t4" borderRadius={8} bg="client.primary.backgroundColor">
        <Text raw color="client.primary.color">
          Combo café da manhã
        </Text>
      </Container>
    ),
  },
};
export const Empty = { args: { data: [], ListEmptyComponent: <Text raw>Nada por aqui</Text> } };
