/*
 * Shows List with a simulated order history. Orders keeps the number of rows in its state, and
 * List asks for more through `getMore`, which adds a page after 800 ms. The stories differ only in
 * the args they pass.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { ListItem } from '@/components/ListItem/ListItem';
import { ShimmerList } from '@/components/ShimmerList/ShimmerList';
import { Text } from '@/components/Text/Text';
import { List } from './List';

const PAGE_SIZE = 20;

/** Orders that load page by page, as from the back end. */
function Orders({ pages = 5, ...props }: { pages?: number; loading?: boolean; hasFailed?: boolean }) {
  const [count, setCount] = useState(PAGE_SIZE);
  const [loadingMore, setLoadingMore] = useState(false);
  const getMore = () => {
    // List can ask more than once for the same page, so a request under way blocks the next one.
    // With 5 pages the count goes 20, 40, 60, 80, 100, and at 100 nothing more is added.
    if (loadingMore || count >= pages * PAGE_SIZE) return;
    setLoadingMore(true);
    setTimeout(() => {
      setLoadingMore(false);
      setCount(count + PAGE_SIZE);
    }, 800);
  };
  return (
    <List
      items={Array.from({ length: pages && count }, (_, index) => 4821 - index)}
      keyExtractor={String}
      renderItem={(id) => <ListItem raw title={`Pedido #${id}`} subtitle="12 itens, R$ 1.234,56" onPress={() => {}} />}
      header={
        <Text raw fontSize="xl" fontWeight="600" mb="t2">
          Pedidos
        </Text>
      }
      placeholder={<ShimmerList itemCount={6} />}
      empty={<Text raw>Nenhum pedido ainda</Text>}
      failure={
        props.hasFailed && (
          <Container gap="t4">
            <Text raw>Não foi possível buscar seus pedidos.</Text>
            <Button>component.button.back</Button>
          </Container>
        )
      }
      loading={props.loading}
      onGetMore={getMore}
      loadingMore={loadingMore}
      gap="t2"
      p="t4"
    />
  );
}

export default { title: 'List', component: Orders, parameters: { layout: 'fullscreen' } };

export const Basic = {};
export const Loading = { args: { loading: true } };
/**
 * With 0 pages, `pages && count` gives a length of 0 although the count starts at 20, and
 * `getMore` returns at once.
 */
export const Empty = { args: { pages: 0 } };
/**
 * Needs 0 pages as well, because List shows `failure` only if there are no rows.
 */
export const Failed = { args: { pages: 0, hasFailed: true } };
