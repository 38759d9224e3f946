/*
 * Follows the links that the sandbox's data puts on the home screens, in the drawer, on the tabs
 * and in the messages. Each has to open the expected screen with its content, or the expected URL,
 * and then lead back to the start. The links are collected from the data, while `targets` says by
 * name where they lead, so a new link without an entry fails. Links with the same start and
 * visitor form a group; a group is one test that renders once and follows its links in turn.
 */
import * as Sentry from '@sentry/react-native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { Image, Linking } from 'react-native';
import { CartDeliveryType } from '@/api';
import { closedPopUpsReactiveVar } from '@/client/local/persistedVariables';
import type { RouteName } from '@/hooks/routes';
import { currentRoute, goBack, messages, renderScreen, sent, type Visitor, waitForIdle } from '@/testing/app';
import { clubHomeState } from '../sandbox/data/clubHome';
import { messageState } from '../sandbox/data/messages';
import { flagIds, retailerState } from '../sandbox/data/retailer';
import { showcaseState } from '../sandbox/data/showcase';

/** `shows` matches a text that the screen only has once its content has loaded. */
type Screen = [route: string, params: object, expectedText: RegExp];
/** A screen, or a URL outside the app. */
type Target = Screen | string;

/**
 * A price, which is there only once offers have loaded.
 */
const offers = /R\$/;
/**
 * The slug has to arrive as `slugPage` beside the id of the department.
 */
const landingPage = (slugPage: string, expectedText: RegExp): Target => [
  'search',
  { departmentId: '77777', slugPage },
  expectedText,
];
/**
 * Selections of all kinds share one route and one expected text, so it's the comparison of the
 * parameters that tells them apart.
 */
const selection = (params: object): Target => ['offers_schedule', params, offers];
/**
 * The partner is recognised by the end of the web page's URL, which `shownTexts` returns too:
 * 'ADEKZ' expects a URL ending in "/ADEKZ".
 */
const partner = (customUrl: string): Target => ['external_site', { uri: '', customUrl }, RegExp(`/${customUrl}$`)];

/** By the id of a button, or the words of an action. Every new link in the sandbox needs an entry here. */
const targets: Record<string, Target> = {
  notifications: ['notifications', {}, /Feira fresca hoje/],
  config: ['config', {}, /ana@example.com/],
  department: ['department', {}, /Hortifrúti/],
  orders: ['orders', {}, /5825/],
  offers_activated: ['offers_activated', {}, offers],
  FlyersScreen: ['flyer_screen', {}, /DA SEMANA$/],
  points: ['points', {}, /TROCAR/i],
  cashback: ['cashback', {}, /R\$/],
  coupons_wallet: ['coupons_wallet', {}, /R\$/],
  raffle: ['raffle', {}, /COZINHA DOS SONHOS/],
  economizer: ['economizer', {}, /27 COMPRAS/],
  shopping_lists: ['shopping_lists', {}, /Compra do mês/],
  my_addresses: ['my_addresses', {}, /Rua dos Jequitibás/],
  stores: ['stores', {}, /lojas nesta região/],
  contact_us: ['contact_us', {}, /Envie a sua dúvida/],
  work_us: ['work_us', {}, /anexe o seu currículo/],
  favorites: ['favorites', {}, offers],
  loyalty_card: ['loyalty_card', {}, /Ana/i],
  green_coupon: partner('CUPOM_VERDE'),
  adekz: partner('ADEKZ'),

  'InternalPage cashback': ['cashback', {}, /R\$/],
  'InternalPage club_offers': ['club_offers', { type: 'general' }, offers],
  'InternalPage flyer_screen': ['flyer_screen', {}, /DA SEMANA$/],
  'ViewSales schedule-7': selection({ scheduleId: 'schedule-7' }),
  'ViewCampaignSales campaign-3': selection({ campaignId: 'campaign-3' }),
  'ViewCampaignSales campaign-7': selection({ campaignId: 'campaign-7' }),
  'ViewOmniCampaignSales omni-3': selection({ omniCampaignId: 'omni-3' }),
  'highlight-7': selection({ highlightedOfferId: 'highlight-7' }),
  'highlight-1': selection({ highlightedOfferId: 'highlight-1' }),
  'highlight-cleaning': selection({ highlightedOfferId: 'highlight-cleaning' }),
  'ViewFlyer flyer-week': ['flyer_details', { id: 'flyer-week' }, /^Página 1 de 4$/],
  'ViewFetchCustomUrl ADEKZ': partner('ADEKZ'),
  'ViewFetchCustomUrl CRMALL': partner('CRMALL'),
  'ViewFetchExternalUrl CARRINHO_CERTO': partner('CARRINHO_CERTO'),
  'ExternalLink https://mercadovila.example.com/receitas': 'https://mercadovila.example.com/receitas',
  'ExternalLink https://receitas.mercadovila.example.com': 'https://receitas.mercadovila.example.com',
  'ViewDepartment 77777 ofertas-da-semana': landingPage('ofertas-da-semana', /^\d+ Resultados em "Ofertas da semana"$/),
  'ViewDepartment 77777 preco-de-clube': landingPage('preco-de-clube', /^\d+ Resultados$/),
  'ViewDepartment 77777 leve-mais': landingPage('leve-mais', /^\d+ Resultados em "Leve mais, pague menos"$/),
  'ViewDepartment 100 hortifruti': ['search', { departmentId: '100' }, offers],
  'ViewDepartment 301 LOWER_PRICE': [
    'search',
    { departmentId: '300', subdepartmentId: '301', sortBy: 'LOWER_PRICE' },
    /^Pão/,
  ],
  'Search café LOWER_PRICE 1 20': [
    'search',
    { q: 'café', sortBy: 'LOWER_PRICE', minimumPrice: 1, maximumPrice: 20 },
    /^Café/,
  ],
  'ViewProduct 5010 torta-de-frango-da-casa': ['product_details', { id: '5010' }, /Torta de frango/i],
  'ViewCombo combo-1 kit-churrasco': ['combo', { id: 'combo-1' }, /Kit churrasco/],
  'ViewCombo combo-1': ['combo', { id: 'combo-1' }, /Kit churrasco/],
  'ViewCombo combo-2': ['combo', { id: 'combo-2' }, /Café da tarde/],
  'ViewOrder 5825': ['order_details', { id: '5825' }, /5825/],
};

type Control = ReturnType<typeof screen.getByTestId>;
/**
 * `control` is a function because its element exists only after rendering and has to be found
 * again after each return. Without a `target`, the one in `targets` under the link's name applies.
 */
type Link = { name: string; control: () => Promise<Control>; target?: Target };
/** Links that are tested from the same screen. */
type LinkGroup = { name: string; route: RouteName; visitor?: Visitor; links: Link[] };

/**
 * Joins the values in the order of the properties, so the type's name has to come first, and cuts
 * off its prefix: 'ActionViewOrder' and '5825' become 'ViewOrder 5825', a key of `targets`.
 */
const nameOf = (action: object) => Object.values(action).join(' ').slice('Action'.length);
// Slides that aren't in the middle are hidden from screen readers.
const withId = (id: string | RegExp) => screen.findAllByTestId(id, { includeHiddenElements: true });
/**
 * Several elements may share an id; the index picks one in the order of rendering.
 */
const byId =
  (id: string, index = 0) =>
  async () =>
    (await withId(id))[index]!;
/**
 * Fails if more than one button matches, so the name has to be unique on the screen.
 */
const byName = (name: string | RegExp) => () => screen.findByRole('button', { name });
/**
 * Returns a list, so that in a `flatMap` an item without an action simply adds nothing.
 */
const linksFor = (action: object | null | undefined, control: Link['control']): Link[] =>
  action ? [{ name: nameOf(action), control }] : [];

/**
 * Opens the drawer anew for each link, then picks the entry whose label is exactly the title.
 */
const inDrawer = (title: string) => async () => {
  await fireEvent.press(await screen.findByTestId('bottomTabButton_more'));
  return (await withId(/^drawer_/)).find(({ props }) => props.accessibilityLabel === title)!;
};
/**
 * Derives a tab from the target of the same id: 'orders' is pressed as `bottomTabButton_orders`
 * and leads to `tab_orders`. The cast requires that target to be a screen, not a URL.
 */
function tabLink(name: string): Link {
  const [route, params, expectedText] = targets[name] as Screen;
  return { name, control: byId(`bottomTabButton_${route}`), target: [`tab_${route}`, params, expectedText] };
}

/**
 * Read while the module loads, since `test.each` needs its groups before any test runs.
 */
const { menuButtons } = retailerState();
const { clubBanners, highlights, socialMedia } = clubHomeState();
const { banners, carousels, homeNotifications } = showcaseState();
const buttons = (type: string) => menuButtons.filter(({ buttonType }) => buttonType === type);
/**
 * Entries of the drawer that aren't among the buttons in the data.
 */
const ownButtons = [
  { id: 'notifications', title: 'Notificações' },
  { id: 'config', title: 'Configurações' },
];
const club = (name: string, links: Link[], visitor?: Visitor): LinkGroup => ({
  name,
  route: 'club_home',
  visitor,
  links,
});
const shop = (name: string, links: Link[], visitor?: Visitor): LinkGroup => ({ name, route: 'home', visitor, links });
/**
 * Has a club but no shop, hence no store.
 */
const emporium = { flag: flagIds.emporium, unit: 'u-306', store: null };

/**
 * The index counts the banners of this unit only, but includes those without an action, as they
 * take up a place on the screen too. If the first of three has none, the links are at 1 and 2. It
 * must therefore be taken before `linksFor` drops any.
 */
const clubLinksOf = (unit: string) => [
  ...clubBanners
    .filter(({ unitIds }) => unitIds.includes(unit))
    .flatMap(({ action }, index) => linksFor(action, byId('clubHomeScreenBannerTop', index))),
  ...highlights
    .filter(
      ({ unitIds, theme, bannerImage, iconImage }) => unitIds.includes(unit) && theme && (bannerImage || iconImage),
    )
    .map(({ id, type }) => ({
      name: id,
      control: byId(type === 'EXPANDED' ? 'clubHomeExpandedOffersHighlight' : 'clubHomeOffersHighlight'),
    })),
];

/** A flag with one side has the first two of its buttons as tabs. */
const tabsOf = (side: 'club' | 'ecommerce') =>
  buttons('MENU')
    .filter((button) => button[side])
    .slice(0, 2)
    .map(({ id }) => tabLink(id!));

/**
 * The filters and indexes have to agree with what the screens render, or a control isn't found.
 * The Set gives a unit with several banners just one group. Units and stores are paired by their
 * last two digits: unit 'u-302' is visited with store '102', and a pop-up of store '106' with unit
 * 'u-306'. A carousel with a combo adds two links for the same action, its button and its card.
 */
const linkGroups: LinkGroup[] = [
  club(
    'the drawer',
    [...ownButtons, ...buttons('MENU')].map(({ id, title }) => ({ name: id!, control: inDrawer(title!) })),
  ),
  club('the tab of the shop', [
    { name: 'home', control: byId('bottomTabButton_home'), target: ['tab_home', {}, /Direto da feira/] },
  ]),
  club('the tabs of a club without a shop', tabsOf('club'), emporium),
  shop('the tabs of a shop without a club', tabsOf('ecommerce'), { flag: flagIds.express, store: '106', unit: null }),
  club(
    'the shortcuts',
    buttons('SHORTCUT').map(({ id }, index) => ({ name: id!, control: byId(`clubShortcut_${index}`) })),
  ),
  club(
    'the triggers',
    buttons('TRIGGER').map(({ id }, index) => ({ name: id!, control: byId(`clubTrigger_${index}`) })),
  ),
  ...[...new Set(clubBanners.flatMap(({ unitIds }) => unitIds))].map((unit) =>
    club(
      `the banners and highlights of ${unit}`,
      clubLinksOf(unit),
      unit === emporium.unit ? emporium : { unit, store: `1${unit.slice(-2)}` },
    ),
  ),
  club(
    'the social networks',
    Object.entries(socialMedia['']!)
      .filter(([, address]) => address)
      .map(([name, address]) => ({
        name,
        // These have the role of a link, not of a button. The network's key only needs to occur in
        // the label, in upper or lower case.
        control: () => screen.findByRole('link', { name: RegExp(name, 'i') }),
        target: address!,
      })),
  ),
  shop(
    'the banners of the shop',
    banners
      .filter(({ device, type }) => device === 'MOBILE' || type === 'HOME_MAIN')
      .flatMap(({ id, action }) => linksFor(action, byId(`banner_${id}`))),
  ),
  shop(
    'the carousels',
    carousels.flatMap(({ name, action, comboId }) => [
      ...linksFor(action, byName(RegExp(`^Ver .*: ${name}$`, 'i'))),
      ...linksFor(comboId ? action : null, byId(`featuredComboItemDetailsCard_${comboId}`)),
    ]),
  ),
  ...homeNotifications
    .filter(({ type, image, action }) => type === 'POPUP' && image && action)
    .map(({ ecommerceId, storeId, action }) =>
      shop(`the pop-up ${ecommerceId}`, linksFor(action, byId('popUpImage')), {
        store: storeId,
        unit: `u-3${storeId!.slice(1)}`,
      }),
    ),
  {
    name: 'the messages',
    route: 'notifications',
    links: messageState().messages.flatMap(({ title, appAction }) => linksFor(appAction, byName(RegExp(title!)))),
  },
];

/**
 * Words of error messages and empty lists. "Não encontramos" and "não foi possível" both match, as
 * "foi" is optional; "erro" has to be a whole word.
 */
const failureText = /não (foi )?(encontr|achamos|possível)|nenhum|\berro\b|tent(e|ar) novamente|não há|não temos/i;

/**
 * Joins the texts of nested elements, so that a sentence split among them can be matched as a
 * whole.
 */
const textOf = (node: Control | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** Returns the texts and labels of the screen on top, and the URL of a partner's page. */
const shownTexts = () => [
  ...[...screen.queryAllByText(/./), ...screen.queryAllByTestId('productListHeader')].map((text) =>
    textOf(text).trim(),
  ),
  ...screen.queryAllByLabelText(/./).map(({ props }) => (props.accessibilityLabel ?? props['aria-label']) as string),
  ...screen.queryAllByTestId('webPage').map(({ props }) => props.source.uri as string),
];

// On a phone, the back end has an absolute URL.
Constants.expoConfig!.extra!.tags.API_URL = 'http://localhost:4000/graphql';
// Takes the spies off again, as those of the next group have to write to its own list of problems.
afterEach(() => jest.restoreAllMocks());

test.each(linkGroups)(
  'from $name every link leads to its screen, and back',
  async ({ name: groupName, route, visitor, links }) => {
    // Gathers warnings, errors and reported exceptions for the whole group. It's never emptied, so
    // the next check that reads it fails.
    const problems: string[] = [];
    const record = (...args: unknown[]) => void problems.push(args.join(' '));
    jest.spyOn(console, 'warn').mockImplementation(record);
    jest.spyOn(console, 'error').mockImplementation(record);
    jest.mocked(Sentry.captureException).mockImplementation(record as never);
    // Records the URL without opening anything.
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    // Calls back at once with a fixed size, as no picture is really loaded.
    jest.spyOn(Image, 'getSize').mockImplementation((_, onSize) => onSize?.(320, 240));
    // Marks pop-ups as closed before rendering, so that they don't cover the links. Only one whose
    // id ends the group's name stays open: "the pop-up X" leaves X.
    closedPopUpsReactiveVar(
      homeNotifications.map(({ ecommerceId }) => ecommerceId).filter((id) => !groupName.endsWith(id)),
    );

    const local = { deliveryType: CartDeliveryType.PICK_UP, tutorialPointsDone: true };
    // The visitor comes last, so a group can replace the defaults before it.
    await renderScreen(route, { as: 'ana@example.com', local, popUps: true, ...visitor });
    // The tree of departments is requested last. Links to a sub-department need it.
    if (route === 'home') await waitFor(() => expect(sent('DepartmentsWithSubdepartments')).not.toEqual([]));
    await waitForIdle();
    // Its key is compared after each link, so another instance of the same screen wouldn't count
    // as having gone back.
    const start = currentRoute()!;
    // A group without links would pass without having tested anything.
    expect(links).not.toEqual([]);

    for (const { name, control, target = targets[name] } of links) {
      if (!target) throw new Error(`Say in "targets" where "${name}" leads`);
      // Leaves only the calls of this link for the comparison below.
      openURL.mockClear();
      await fireEvent.press(await control());
      await waitForIdle();
      if (typeof target === 'string') {
        // Exactly one call with exactly this URL. The name stands on both sides so that a failure
        // tells which link it was.
        expect([name, openURL.mock.calls]).toEqual([name, [[target]]]);
      } else {
        const [route, params, expectedText] = target;
        // The content is awaited first. Looking for failures earlier could pass just because the
        // screen was still loading.
        await waitFor(() =>
          expect([name, shownTexts()]).toEqual([name, expect.arrayContaining([expect.stringMatching(expectedText)])]),
        );
        // A route without parameters counts as having an empty object, the way `targets` writes
        // it.
        expect([name, currentRoute()?.name, currentRoute()?.params ?? {}]).toEqual([name, route, params]);
        const failures = [...shownTexts().filter((text) => failureText.test(text)), ...messages(), ...problems];
        expect([name, failures]).toEqual([name, []]);
        await goBack();
      }
      // After a URL the app must not have moved at all; after a screen it must be back.
      await waitFor(() => expect([name, currentRoute()?.key]).toEqual([name, start.key]));
    }
    // Catches what was logged after the last check of a screen, for instance while going back or
    // opening a URL.
    expect(problems).toEqual([]);
  },
  180_000,
);
