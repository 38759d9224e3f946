/*
 * Shows the shopper's coupons in sections below a fixed header that leads to the registration of a
 * new one. `CouponWallet` first settles whether someone is logged in: guests get the login prompt,
 * and only for shoppers does `Coupons` mount and run its query. The query feeds both the list and
 * a watch on the active coupon. The link to the history sits in the navigator's header and is set
 * from here.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useWalletBenefitsPaginatedQuery } from '@/api';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Header as TitledBlock } from '@/components/Header/Header';
import { RuledTitle } from '@/components/RuledTitle/RuledTitle';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { useNavigator } from '@/hooks/useNavigator';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { useSnackBar } from '@/hooks/useSnackBar';
import { iconPictures } from '@/resources/images/iconPictures';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { innerColumn, useHeaderScheme, type Color } from '@/theme';
import { translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';
import { CouponList } from './CouponList';
import { useCouponWatch } from './useCouponWatch';
import { walletSections } from './wording';

export function CouponWallet() {
  const { isLoggedIn } = useConsumer();
  const navigation = useNavigation();
  const header = useHeaderScheme();
  // Taken out of `header` so that the effect below depends on the colour alone and not on the
  // identity of the object.
  const color = header.color;

  // A layout effect, so the link is in place before the screen is painted. It runs again when the
  // login state changes, which removes the link at a logout. As a hook it has to stay above the
  // early return.
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => (isLoggedIn ? <HistoryLink color={color} /> : null) });
  }, [navigation, isLoggedIn, color]);

  // Also keeps a guest from loading the wallet, since the query is in `Coupons`.
  if (!isLoggedIn) return <NotLoggedIn type="screen" bgStatusBar={header.backgroundColor} />;
  return (
    <ListScreen fixedHeader={<Header />}>
      <Coupons />
    </ListScreen>
  );
}

function Coupons() {
  const { showSnackbar } = useSnackBar();
  // Asks for the first page of ten; loading more is left to `CouponList`, which receives the whole
  // query.
  const query = useWalletBenefitsPaginatedQuery({
    variables: { page: 1, pageSize: 10 },
    onError: () => showSnackbar(translate('screen.coupons_wallet.error'), 'danger'),
  });
  // Until the first answer arrives, the wallet counts as empty: `items` is [], so `first` is
  // undefined and the watch below is skipped.
  const { items = [], records = 0 } = query.data?.walletBenefits ?? {};
  // The active coupon comes first.
  const [first] = items;
  // Watches one coupon at most. The order of the list matters here: if the active coupon weren't
  // first, `skip` would be true and its use would go unnoticed.
  useCouponWatch(first?.benefitId ?? '', {
    skip: !first?.active,
    // A coupon that is still active and has no `consumedAt` hasn't changed. Either losing `active`
    // or gaining a `consumedAt` is enough, even if the other field stays as it was.
    hasChanged: ({ active, consumedAt }) => !active || Boolean(consumedAt),
  });

  // Each section's `title` is taken out and drawn as its `header`; its other properties go to the
  // list untouched. `records` is passed along with `items`, because the items loaded so far may be
  // fewer than the total.
  return (
    <CouponList
      testID="couponWallet"
      query={query}
      sections={walletSections(items, records).map(({ title, ...section }) => ({
        ...section,
        header: <RuledTitle>{title}</RuledTitle>,
      }))}
      whenEmpty={{
        picture: iconPictures.coupons_plus,
        title: 'screen.coupons_wallet.empty_list.title',
        subtitle: 'screen.coupons_wallet.empty_list.subtitle',
      }}
    />
  );
}

/**
 * Rendered by the navigator, outside this screen's tree, so the colour comes in as a prop.
 * `hitSlop` widens the touch area by 12 points on each side without moving the text.
 */
function HistoryLink({ color }: { color?: Color }) {
  const { navigate } = useNavigator();
  return (
    <Touchable
      accessibilityLabel={translate('screen.coupons_wallet.header_right')}
      hitSlop={12}
      style={headerButtonInset}
      onPress={() => navigate('coupons_history')}
    >
      <Text fontWeight="600" color={color}>
        screen.coupons_wallet.header_right
      </Text>
    </Touchable>
  );
}

/**
 * The shared header is imported as `TitledBlock`, because this component already has the name
 * `Header`.
 */
function Header() {
  const { navigate } = useNavigator();
  const reduceMotion = useReducedMotion();
  // Held in state, so every render uses the same animated value. With reduced motion it starts at
  // 1, the end of the animation, and the box is in place from the first frame.
  const [enterProgress] = useState(() => new Animated.Value(reduceMotion ? 1 : 0));

  // Stops at unmount, so the spring doesn't run on for a view that is gone.
  useEffect(() => {
    const animation = Animated.spring(enterProgress, { toValue: 1, bounciness: 0, useNativeDriver });
    animation.start();
    return () => animation.stop();
  }, [enterProgress]);

  // The box slides down as it fades in: at 0 it is 16 points too high and invisible, at 0.5 it is
  // 8 points too high and half opaque, at 1 it is in place.
  const translateY = enterProgress.interpolate({ inputRange: [0, 1], outputRange: [-16, 0] });
  return (
    <TitledBlock
      title="screen.coupons_wallet.header.title"
      subtitle="screen.coupons_wallet.header.subtitle"
      px="t4"
      py="t4"
      gap="t4"
      borderBottomWidth={2}
      borderColor="backgroundDefault"
    >
      <Animated.View style={{ opacity: enterProgress, transform: [{ translateY }] }}>
        <Container
          {...innerColumn}
          flexDirection="row"
          alignItems="center"
          gap="t3"
          p="t3"
          borderRadius={8}
          border="1px solid gray.200"
        >
          <Container flex={1}>
            <Text fontWeight="600">screen.coupons_wallet.header.cta_area.title</Text>
            <Text fontSize="xs" color="gray.600">
              screen.coupons_wallet.header.cta_area.subtitle
            </Text>
          </Container>
          <Button onPress={() => navigate('coupons_register')}>screen.coupons_wallet.header.cta_area.button</Button>
        </Container>
      </Animated.View>
    </TitledBlock>
  );
}
