/*
 * Shows the grid with enough made-up products to scroll, and in its loading, fixed-column and
 * empty states. The stories below change single args and share the rest, so the card and the
 * placeholder have the same height of 200 in all of them.
 */
import { Card } from '@/components/Card/Card';
import { Image } from '@/components/Image/Image';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Images } from '@/resources/images';
import { Grid } from './Grid';

/**
 * With two to six columns, 61 products leave one card alone in the last row, which shows that it
 * keeps the width of the others.
 */
const products = Array.from({ length: 61 }, (_, index) => `Produto ${index + 1}`);

export default {
  title: 'Grid',
  component: Grid,
  args: {
    items: products,
    // The names are unique because of their number, so they can serve as keys.
    keyExtractor: (name: string) => name,
    renderItem: (name: string) => (
      <Card height={200} p="t2" justifyContent="space-between">
        <Image source={Images.NotFoundOffer} resizeMode="contain" width="100%" height={120} />
        <Text raw>{name}</Text>
        <Text raw fontSize="lg" fontWeight="600">
          R$ 12,90
        </Text>
      </Card>
    ),
    placeholder: <Shimmer height={200} style={{ width: '100%' }} />,
    empty: <Text raw>Nenhum produto</Text>,
    p: 't4',
    bg: 'backgroundDefault',
  },
  parameters: { layout: 'fullscreen' },
};

export const Basic = {};
/**
 * `loading` goes through to the `List`, for which `Grid` repeats the placeholder in three rows.
 */
export const Loading = { args: { loading: true } };
/**
 * Overrides the number that would follow from the width of the window.
 */
export const ThreeColumns = { args: { columns: 3 } };
export const Empty = { args: { items: [] } };
