import * as Sentry from '@sentry/react-native';
import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { RouteName, RouteParams } from '@/hooks/routes';
import { routerMap } from '@/navigation/routerMap';
import { goBack, renderScreen, sandbox, settled, shownRoute } from '@/testing/app';

type NeedsParams = { [Name in RouteName]: {} extends RouteParams[Name] ? never : Name }[RouteName];

/** Records of Ana's. A new route that needs params is a type error here. */
const params: Pick<RouteParams, NeedsParams> & Partial<RouteParams> = {
  club_shopping_list_details: { id: 'club-list-1001-1' },
  combo: { id: 'combo-1' },
  coupon_details: { id: 'wallet-1001-0' },
  economizer_details: { id: '1001-2000' },
  external_site: { uri: 'https://example.com' },
  flyer_details: { id: 'flyer-week' },
  offers_product_details: { id: '7001' },
  offers_schedule: { scheduleId: 'schedule-7' },
  order_details: { id: '5825' },
  order_review: { id: '5819' },
  pix: { id: '5825' },
  product_details: { id: '5001' },
  raffle_detail: { id: 'raffle-1' },
  raffle_products_group: { raffle_id: 'raffle-2', group_id: 'raffle-2-group-101' },
  raffle_rules: { raffle_id: 'raffle-1' },
  raffle_rules_web_view: { url: 'https://example.com/rules.pdf' },
  register: { type: 'EMAIL', username: 'nova@example.com' },
  search: { q: 'leite' },
  shopping_list_details: { id: 'list-1001-1', list_name: 'Feira' },
  store_details: { id: 'place-101' },
  voucher_activation: { id: 'voucher-500', points: '500', money: '5', expiration: '30' },
};

const routes = Object.values(routerMap).flatMap(({ name, screen }) => (screen ? [name] : []));

afterEach(() => jest.restoreAllMocks());

describe.each([
  ['Ana', 'ana@example.com'],
  ['a stranger', undefined],
])(`on ${Platform.OS}, for %s`, (_, as) => {
  test.each(routes)('%s opens and is left without a warning or an error', async (route) => {
    const complaints: string[] = [];
    const keep = (...said: unknown[]) => void complaints.push(said.join(' '));
    jest.spyOn(console, 'warn').mockImplementation(keep);
    jest.spyOn(console, 'error').mockImplementation(keep);
    jest.mocked(Sentry.captureException).mockImplementation(keep as never);
    if (route === 'update') sandbox.do({ action: 'setUpdate', status: 'forced' });

    await renderScreen(route === 'update' ? 'club_home' : route, { as, params: params[route] as never });
    await settled();
    if (route === 'update') expect(shownRoute()?.name).toBe('update');
    // Only what the shopper has to answer may keep VoiceOver from the rest.
    const overlays = screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay');
    if (Platform.OS === 'ios')
      expect(overlays.map(({ props }) => props.accessibilityContainerViewIsModal)).toContain(false);

    await goBack();
    await settled();
    expect(complaints).toEqual([]);
  });
});
