/*
 * Shows what a raffle covers, either as a grid of products or as a list of product groups. Both
 * screens take the raffle's id from the raffle detail provider, load it with their own query and
 * put the same header on top. The query result takes two ways into the list: its progress through
 * the state helpers, its items as they are. A pressed group leaves for a route of its own, while
 * the header's link only switches the view inside the raffle detail.
 */
import { useRaffleProductsGroupsPaginatedQuery, useRaffleProductsPaginatedQuery } from '@/api';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { RuledTitle } from '@/components/RuledTitle/RuledTitle';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { ProductsGroup } from '@/components/offers/ProductsGroup/ProductsGroup';
import { ProductsGroupShimmer } from '@/components/offers/ProductsGroup/ProductsGroupShimmer';
import { useNavigator } from '@/hooks/useNavigator';
import { useFeaturedTitleColor } from '@/theme';
import { translate } from '@/translations';
import { useRaffleDetail } from '../detail/RaffleDetailProvider';
import { getGroupFooterText } from '../wording';
import { ProductGrid } from './ProductGrid';

/**
 * The sentence about the rules is cut into three parts because only the middle one looks like a
 * link. The touchable wraps the whole sentence, so a press on the plain words opens the rules too.
 */
function Header() {
  const { onChangeActiveScreen } = useRaffleDetail();
  return (
    <Container alignItems="center" p="t4" gap="t1">
      <Text
        alternative
        role="heading"
        fontSize="3xl"
        fontWeight="700"
        textAlign="center"
        color={useFeaturedTitleColor()}
      >
        screen.raffle_products.title
      </Text>
      <Text fontSize="md" textAlign="center">
        screen.raffle_products.message.first_line
      </Text>
      <Touchable accessibilityLabel={undefined} hitSlop={8} onPress={() => onChangeActiveScreen('rules')}>
        <Text color="gray.600" textAlign="center">
          {translate('screen.raffle_products.message.rules_start')}
          <Text fontWeight="700" color="info.color" textDecoration="underline">
            screen.raffle_products.message.rules_mid
          </Text>
          {translate('screen.raffle_products.message.rules_end')}
        </Text>
      </Touchable>
    </Container>
  );
}

export function ProductsScreen() {
  const { raffleId } = useRaffleDetail();
  const query = useRaffleProductsPaginatedQuery({ variables: { raffleId, page: 1, pageSize: 10 } });
  return (
    <>
      <Header />
      <ProductGrid
        {...listStates(query)}
        {...refreshStates(query)}
        px="t4"
        pt="t1"
        items={query.data?.raffleProducts?.items}
      />
    </>
  );
}

export function ProductsGroupsScreen() {
  const { raffleId } = useRaffleDetail();
  const { navigate } = useNavigator();
  const query = useRaffleProductsGroupsPaginatedQuery({ variables: { raffleId, page: 1, pageSize: 20 } });
  // Built once and used twice, as the list's header and inside its placeholder, so the title is
  // there both while the groups load and after they have arrived.
  const title = <RuledTitle>{translate('screen.raffle_products_groups.title')}</RuledTitle>;

  // Two shimmers stand in for the groups during loading. A raffle without groups shows no message,
  // since `empty` is null.
  return (
    <>
      <Header />
      <List
        {...listStates(query)}
        px="t4"
        gap="t3"
        initialNumToRender={4}
        header={title}
        items={query.data?.raffleProductGroups?.items}
        keyExtractor={({ id }) => id}
        renderItem={(group) => (
          <ProductsGroup
            showSeeMoreButton
            title={group.name}
            image={group.image_url}
            productsImages={group.products.map(({ image }) => image)}
            footerText={getGroupFooterText(group)}
            onPress={() => navigate('raffle_products_group', { raffle_id: raffleId, group_id: group.id })}
          />
        )}
        placeholder={
          <>
            {title}
            <Container gap="t3">
              <ProductsGroupShimmer />
              <ProductsGroupShimmer />
            </Container>
          </>
        }
        empty={null}
      />
    </>
  );
}
