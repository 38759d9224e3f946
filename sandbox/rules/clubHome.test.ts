/** @jest-environment node */
import { GET_MENU_BUTTONS_QUERY } from '@/api/company/AppMenuButtons';
import { SOCIAL_MEDIA_QUERY } from '@/api/company/SocialMedia';
import { APP_HIGHLIGHTED_OFFER_QUERY } from '@/api/offers/AppHighlightedOffer';
import { APP_SALES_QUERY } from '@/api/offers/AppSales';
import { CLUB_BANNERS_QUERY } from '@/api/offers/ClubBanners';
import { CURRENT_FLYER_QUERY } from '@/api/offers/CurrentFlyer';
import { OFFER_SCHEDULE_BANNER_QUERY } from '@/api/offers/OfferScheduleBanner';
import { sandboxClient } from '../client';
import { createSandbox } from '../sandbox';

const sandbox = createSandbox();
/**
 * This client is used without logging in, so the queries here have to work for a visitor.
 */
const send = sandboxClient(sandbox);

it('renders every picture of the main unit, and flyers from its offers', async () => {
  const unit = '0041';
  // The positions matter: the flyer response is read below as the sixth, at index 5.
  const responses = await Promise.all([
    send(APP_SALES_QUERY, { page: 1, pageSize: 100, unit }),
    send(CLUB_BANNERS_QUERY, { unit }),
    send(OFFER_SCHEDULE_BANNER_QUERY, { unit, offersScheduleId: 'schedule-7' }),
    send(APP_HIGHLIGHTED_OFFER_QUERY, { type: 'EXPANDED', unitErpId: unit }),
    send(APP_HIGHLIGHTED_OFFER_QUERY, { type: 'DEFAULT', unitErpId: unit }),
    send(CURRENT_FLYER_QUERY, { unit }),
  ]);
  // Searches the serialized responses for local addresses up to the closing quote, so pictures are
  // found at any depth. The set avoids fetching one twice.
  const urls = [...new Set(JSON.stringify(responses).match(/http:\/\/localhost[^"]+/g))];
  expect(urls.length).toBeGreaterThan(50);
  // Comparing the address together with the status makes a failure show which picture is broken.
  for (const url of urls) expect([url, (await sandbox.fetch(url)).status]).toEqual([url, 200]);

  const { currentFlyer } = responses[5]!.data;
  const page = await sandbox.fetch(currentFlyer[0].flyerPage[0].image);
  expect(page.headers.get('content-type')).toBe('image/png');
  // A page without offers is far smaller.
  expect((await page.arrayBuffer()).byteLength).toBeGreaterThan(80_000);
});

// The last unit has no club content at all: its lists are empty and its highlights undefined,
// without any error.
it.each([
  ['0041', { banners: 8, flyers: 2, networks: 5, DEFAULT: 'highlight-cleaning', EXPANDED: 'highlight-7' }],
  ['0042', { banners: 9, flyers: 1, networks: 2, DEFAULT: 'highlight-plain', EXPANDED: 'highlight-1' }],
  ['0072', { banners: 0, flyers: 0, networks: 0, DEFAULT: undefined, EXPANDED: undefined }],
])('has the right club content for unit %s', async (unit, expected) => {
  // A missing highlight is null in the response, and the optional access turns it into undefined
  // for the table.
  const highlight = async (type: string) =>
    (await send(APP_HIGHLIGHTED_OFFER_QUERY, { type, unitErpId: unit })).data.appHighlightedOffer?.id;
  // Networks without a value are filtered out, so only those that the unit really has are counted.
  expect({
    banners: (await send(CLUB_BANNERS_QUERY, { unit })).data.appBanners.length,
    flyers: (await send(CURRENT_FLYER_QUERY, { unit })).data.currentFlyer.length,
    networks: Object.values((await send(SOCIAL_MEDIA_QUERY, { unit })).data.socialMedia).filter(Boolean).length,
    DEFAULT: await highlight('DEFAULT'),
    EXPANDED: await highlight('EXPANDED'),
  }).toEqual(expected);
});

it.each([
  ['SHORTCUT', ['FlyersScreen', 'loyalty_card', 'green_coupon', 'adekz']],
  ['TRIGGER', ['coupons_wallet', 'cashback', 'economizer', 'points']],
])('has %s buttons for the club home', async (buttonType, ids) => {
  const { appMenuButtons } = (await send(GET_MENU_BUTTONS_QUERY, { buttonType, club: true })).data;
  // Further buttons and another order are allowed; only these ids must be present.
  expect(appMenuButtons.map(({ id }: { id: string }) => id)).toEqual(expect.arrayContaining(ids));
  // The set drops repeated links, so equal sizes mean that no two buttons lead to the same place.
  expect(new Set(appMenuButtons.map(({ link }: { link: string }) => link)).size).toBe(appMenuButtons.length);
});
