/*
 * Shows past coupons in tabs, one for each value of `ECouponsHistoryType`. The selected type is
 * the only state, and it decides which tab is marked and which page is visible. Every
 * `CouponsPage` stays mounted with its own query, while the list inside it exists only for the
 * selected tab. Guests see the login prompt instead, and no query runs for them.
 */
import { useState } from 'react';
import { useWalletBenefitsPaginatedQuery } from '@/api';
import { Container } from '@/components/Container/Container';
import { Header } from '@/components/Header/Header';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { iconPictures } from '@/resources/images/iconPictures';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { innerColumn, useHeaderScheme } from '@/theme';
import { CouponList } from './CouponList';
import { ECouponsHistoryType } from './wording';

/**
 * Gives the tabs and the pages their order. A new value of the enum appears as a tab by itself,
 * but it also needs its translations and a filter in the query of `CouponsPage`.
 */
const types = Object.values(ECouponsHistoryType);

export function CouponsHistory() {
  const { isLoggedIn } = useConsumer();
  const { backgroundColor } = useHeaderScheme();
  const [selected, setSelected] = useState<ECouponsHistoryType>(ECouponsHistoryType.CONSUMED);
  // Has to come after the hooks above, which must run in the same order on every render, whether
  // or not someone is logged in.
  if (!isLoggedIn) return <NotLoggedIn type="screen" bgStatusBar={backgroundColor} />;

  // Tabs that aren't selected keep a transparent border of the same width, so the labels don't
  // move when the selection changes. All pages are rendered, not just the selected one, as each
  // hidden page has to load.
  return (
    <ListScreen
      fixedHeader={
        <Header
          title="screen.coupons_history.header.title"
          subtitle="screen.coupons_history.header.subtitle"
          px="t4"
          pt="t4"
          pb="t2"
        />
      }
    >
      <Container bg="white" px="t4">
        <Container role="tablist" flexDirection="row" {...innerColumn}>
          {types.map((type) => (
            <Touchable
              key={type}
              accessibilityLabel={undefined}
              accessibilityRole="tab"
              aria-selected={type === selected}
              flex={1}
              minHeight={44}
              justifyContent="center"
              borderBottomWidth={3}
              borderColor={type === selected ? 'client.secondary.backgroundColor' : 'transparent'}
              onPress={() => setSelected(type)}
            >
              <Text
                fontSize="xs"
                fontWeight="600"
                textAlign="center"
                color={type === selected ? 'gray.800' : 'gray.600'}
              >
                {`screen.coupons_history.select.${type}`}
              </Text>
            </Touchable>
          ))}
        </Container>
      </Container>
      {types.map((type) => (
        <CouponsPage key={type} type={type} visible={type === selected} />
      ))}
    </ListScreen>
  );
}

/** Also loads while hidden, so that switching tabs is instant. The list starts at its top each time it shows. */
function CouponsPage({ type, visible }: { type: ECouponsHistoryType; visible: boolean }) {
  // At most one filter is true: for `EXPIRED`, `expired` is true and `consumed` is false. The
  // differing variables keep the results of the tabs apart.
  const query = useWalletBenefitsPaginatedQuery({
    variables: {
      page: 1,
      pageSize: 10,
      expired: type === ECouponsHistoryType.EXPIRED,
      consumed: type === ECouponsHistoryType.CONSUMED,
    },
  });
  // Below the query on purpose. Hiding removes the list but not this component, so the loaded
  // coupons are still there when the tab is chosen again.
  if (!visible) return null;

  return (
    <CouponList
      query={query}
      specialType={type}
      tabIndex={0}
      pt="t4"
      items={query.data?.walletBenefits?.items}
      whenEmpty={{
        picture: iconPictures.coupon_circle,
        title: `screen.coupons_history.empty_list.${type}.title`,
        subtitle: `screen.coupons_history.empty_list.${type}.subtitle`,
      }}
    />
  );
}
