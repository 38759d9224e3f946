/*
 * Draws products as cards in a grid, with a picture and a name on each. It loads nothing itself:
 * the caller passes the items and the list states, and cards of gray bars stand in as
 * placeholders.
 */
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Grid } from '@/components/Grid/Grid';
import type { ListProps } from '@/components/List/List';
import { RadialBackground } from '@/components/RadialBackground/RadialBackground';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { readingColumn } from '@/theme';
import { Picture } from '../Picture';

type Product = { image: string | null; name: string | null };

/**
 * The properties are optional because the grid has defaults for several of them. They are spread
 * last, so a caller's value replaces the default.
 */
type ProductGridProps = Partial<Omit<ListProps<Product>, 'initialNumToRender'>>;

/** Products that earn lucky numbers. */
export const ProductGrid = (props: ProductGridProps) => (
  <Container flex={1} {...readingColumn}>
    <Grid
      tabIndex={0}
      gap="t2"
      keyExtractor={(_, index) => String(index)}
      renderItem={(product) => <RaffleProduct product={product} />}
      placeholder={<Shimmer />}
      empty={null}
      {...props}
    />
  </Container>
);

/**
 * The placeholder and the real card share this frame, which keeps their padding, gap and corners
 * equal.
 */
const frame = { flexGrow: 1, p: 't2', gap: 't2', borderRadius: 8, shadowProps: { blur: 3 } } as const;

/**
 * The first bar is as high as the picture in a real card, 100, so the layout moves little when the
 * products arrive.
 */
const Shimmer = () => (
  <Card {...frame}>
    {[100, 16, 16].map((height, index) => (
      <Bar key={index} height={height} style={{ width: '100%' }} />
    ))}
  </Card>
);

/**
 * Image and name can be null.
 */
const RaffleProduct = ({ product }: { product: Product }) => (
  <Card {...frame}>
    <Container alignItems="center" py="t2" borderRadius={8} border="1px solid gray.200">
      <RadialBackground />
      <Picture url={product.image} size={100} notFoundSize={70} />
    </Container>
    <Text raw color="black">
      {product.name}
    </Text>
  </Card>
);
