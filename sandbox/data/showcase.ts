/*
 * Supplies the home screen of the shop: banners, carousels and notifications. Banners and
 * notifications are both made from one table of campaigns, which gives the text, picture and link,
 * so a campaign looks the same and leads to the same place wherever it appears. The place decides
 * the size of the picture. Carousels stand apart from that table and point to a department, a
 * landing page or a combo. Lists are built anew at each call, with notification dates counted from
 * today.
 */
import { day } from '../dates';
import type { Data } from '../domain';
import { picture } from '../pictures';
import type { ActionLink, BannerDevice, BannerType, EcommerceBanner, HomeNotification } from '../types.generated';
import { categories, landingPageId } from './departments';
import { productIds } from './products';

/**
 * Landing pages share one department id, so the slug is what tells them apart.
 */
const landingPage = (slug: string): Data<ActionLink> => ({
  __typename: 'ActionViewDepartment',
  departmentId: landingPageId,
  slug,
});

/**
 * Found by its name, so renaming the category in departments.ts leaves this undefined, and reading
 * its id in `campaigns` then throws as the module loads.
 */
const breadCategory = categories.find(({ name }) => name === 'Pães')!;

/**
 * A null `action` makes a picture that leads nowhere.
 */
type Campaign = { text: string; icons: string[]; background: string; action: Data<ActionLink> | null };

/** The shop's advertising campaigns: one for each kind of link, and one without a link. */
const campaigns = {
  week: {
    text: 'Ofertas da semana',
    icons: ['label', 'shopping-cart'],
    background: '#b4530a',
    action: landingPage('ofertas-da-semana'),
  },
  bread: {
    text: 'Pão quentinho toda hora',
    icons: ['baguette-bread', 'croissant'],
    background: '#8a5a2b',
    action: { __typename: 'ActionViewDepartment', departmentId: breadCategory.id, sortBy: 'LOWER_PRICE' },
  },
  coffee: {
    text: 'Café da manhã por até R$\u00a020',
    icons: ['hot-beverage'],
    background: '#5b3a29',
    action: { __typename: 'ActionSearch', search: 'café', sortBy: 'LOWER_PRICE', minimumPrice: 1, maximumPrice: 20 },
  },
  pie: {
    text: 'Torta da casa, do tamanho da família',
    icons: ['pie'],
    background: '#a8433c',
    action: { __typename: 'ActionViewProduct', productId: productIds.variants, slug: 'torta-de-frango-da-casa' },
  },
  barbecue: {
    text: 'Kit churrasco completo',
    icons: ['cut-of-meat', 'beer-mug'],
    background: '#7a1f1f',
    action: { __typename: 'ActionViewCombo', comboId: 'combo-1', slug: 'kit-churrasco' },
  },
  club: {
    text: 'Seu preço de clube está aqui',
    icons: ['star'],
    background: '#0b6b3a',
    action: { __typename: 'ActionInternalPage', to: 'club_offers' },
  },
  recipes: {
    text: 'Receitas para o fim de semana',
    icons: ['cooking'],
    background: '#3f6212',
    action: { __typename: 'ActionExternalLink', to: 'https://receitas.mercadovila.example.com' },
  },
  schedule: {
    text: 'Churrasco com preço de clube',
    icons: ['meat-on-bone'],
    background: '#9a3412',
    action: { __typename: 'ActionViewSales', offersScheduleId: 'schedule-7' },
  },
  cleaning: {
    text: 'Faxina em dia',
    icons: ['sponge', 'broom'],
    background: '#0f766e',
    action: { __typename: 'ActionViewCampaignSales', campaignId: 'campaign-7' },
  },
  breakfast: {
    text: 'Café da manhã em família',
    icons: ['pancakes', 'honey-pot'],
    background: '#a16207',
    action: { __typename: 'ActionViewOmniCampaignSales', omniCampaignId: 'omni-3' },
  },
  flyer: {
    text: 'Chegou o encarte da semana',
    icons: ['newspaper'],
    background: '#1d4ed8',
    action: { __typename: 'ActionViewFlyer', flyerId: 'flyer-week' },
  },
  partner: {
    text: 'Troque pontos por prêmios',
    icons: ['wrapped-gift'],
    background: '#6d28d9',
    action: { __typename: 'ActionViewFetchCustomUrl', type: 'CRMALL' },
  },
  otherPartner: {
    text: 'Lista pronta, compra certa',
    icons: ['memo'],
    background: '#0e7490',
    action: { __typename: 'ActionViewFetchExternalUrl', to: 'CARRINHO_CERTO' },
  },
  order: {
    text: 'Acompanhe o seu pedido',
    icons: ['delivery-truck'],
    background: '#334155',
    action: { __typename: 'ActionViewOrder', orderId: '5825' },
  },
  holiday: { text: 'Abertos também no feriado', icons: ['convenience-store'], background: '#475569', action: null },
} satisfies Record<string, Campaign>;

/**
 * The keys stay literal because the table uses `satisfies` instead of a type annotation, so a
 * misspelt campaign name fails to compile.
 */
type CampaignName = keyof typeof campaigns;

/**
 * In pixels. The Record type demands an entry for each banner type, so a new type can't be added
 * without a size.
 */
const sizes: Record<BannerType | 'POPUP', { width: number; height: number }> = {
  HOME_HEADER: { width: 960, height: 80 },
  HOME: { width: 960, height: 400 },
  HOME_BODY: { width: 960, height: 400 },
  HOME_MAIN: { width: 440, height: 800 },
  POPUP: { width: 720, height: 720 },
};

/**
 * Takes the size from the place, so one campaign is drawn as a 960 by 80 strip in the header and
 * as a 720 by 720 square in a pop-up.
 */
const scene = ({ text, icons, background }: Campaign, type: keyof typeof sizes) =>
  picture(icons, { text, background, ...sizes[type] });

/**
 * The id joins type and campaign in lower case, as in `home_main-otherpartner`. Position and
 * device are not part of it, so a campaign can appear once for each type.
 */
const banner = (
  type: BannerType,
  name: CampaignName,
  position = 1,
  device: BannerDevice = 'MOBILE',
): Data<EcommerceBanner> => ({
  id: `${type}-${name}`.toLowerCase(),
  name: campaigns[name].text,
  device,
  type,
  position,
  positionType: 'FULL',
  media: { type: 'IMAGE', path: scene(campaigns[name], type) },
  action: campaigns[name].action,
});

/**
 * Positions count separately for each type and may repeat: two HOME_BODY banners share position 3.
 * A banner is for mobile unless it names another device.
 */
const banners = (): Data<EcommerceBanner>[] => [
  banner('HOME_HEADER', 'week', 1),
  banner('HOME_HEADER', 'flyer', 2),
  banner('HOME_HEADER', 'holiday', 3),
  banner('HOME_HEADER', 'cleaning', 4, 'DESKTOP'),
  banner('HOME', 'barbecue', 1),
  banner('HOME', 'bread', 2),
  banner('HOME', 'club', 3),
  // Each follows the carousel at its position.
  banner('HOME_BODY', 'coffee', 1),
  banner('HOME_BODY', 'pie', 3),
  banner('HOME_BODY', 'breakfast', 3),
  banner('HOME_MAIN', 'recipes', 1, 'ALL'),
  banner('HOME_MAIN', 'cleaning', 2),
  banner('HOME_MAIN', 'schedule', 3, 'DESKTOP'),
  banner('HOME_MAIN', 'partner', 4, 'ALL'),
  banner('HOME_MAIN', 'otherPartner', 5),
];

export type NotificationRecord = Data<HomeNotification> & { ecommerceId: string; storeEcommerceId: string };

/**
 * The id joins store and campaign, as in `101-week`, so a store can have each campaign once. The
 * period runs from two days ago to twelve days ahead, which keeps it current on any day.
 * `overrides` comes last so that it can replace the type or set the image to null; a notification
 * of type TOP keeps the square pop-up picture.
 */
const notification = (
  storeId: string,
  name: CampaignName,
  overrides: Pick<Data<HomeNotification>, 'type' | 'image'> = {},
): NotificationRecord => ({
  ecommerceId: `${storeId}-${name}`,
  storeId,
  // A store has two ids: see places.ts.
  storeEcommerceId: `9${storeId}`,
  image: scene(campaigns[name], 'POPUP'),
  initialDate: day(-2),
  finalDate: day(12),
  active: true,
  type: 'POPUP',
  action: campaigns[name].action,
  ...overrides,
});

/** The pop-ups that open over the home screen of Mercado Vila Centro. */
export const firstPopUpIds = ['101-week', '101-barbecue'];

/**
 * Store 104 takes its list from the keys of `campaigns`, in the order of the table, so a new
 * campaign appears there by itself. The ids in `firstPopUpIds` are written by hand and must match
 * the first two entries here; the third is a TOP notification and is not among them.
 */
const notifications = (): NotificationRecord[] => [
  notification('101', 'week'),
  notification('101', 'barbecue'),
  notification('101', 'holiday', { type: 'TOP' }),
  // This store shows another pop-up at every visit, one for each kind of link.
  ...Object.keys(campaigns).map((name) => notification('104', name as CampaignName)),
  notification('105', 'club', { image: null }),
];

export type CarouselRecord = {
  name: string;
  /** The products that it shows: those of a department, or of a landing page by its slug. */
  departmentId?: string;
  /**
   * Needs the landing page's id in `departmentId` beside it.
   */
  slugPage?: string;
  /**
   * Used in place of a department: the combo carousels leave `departmentId` out.
   */
  comboId?: string;
  /**
   * Where the carousel's own link leads; null leaves it without one.
   */
  action: Data<ActionLink> | null;
};

/**
 * Uses one slug for both the products and the link, so the link opens the page that the carousel
 * was filled from.
 */
const selection = (name: string, slugPage: string): CarouselRecord => ({
  name,
  departmentId: landingPageId,
  slugPage,
  action: landingPage(slugPage),
});
const comboCarousel = (name: string, comboId: string): CarouselRecord => ({
  name,
  comboId,
  action: { __typename: 'ActionViewCombo', comboId },
});

/**
 * The order counts, since the HOME_BODY banners refer to carousels by position: inserting one
 * moves those banners to another neighbour. The last entry spreads a selection and clears its
 * action, to have a carousel with products but no link.
 */
const carousels = (): CarouselRecord[] => [
  selection('Ofertas da semana', 'ofertas-da-semana'),
  comboCarousel('Kit churrasco', 'combo-1'),
  {
    name: 'Direto da feira',
    departmentId: '100',
    action: { __typename: 'ActionViewDepartment', departmentId: '100', slug: 'hortifruti' },
  },
  selection('Preço de clube', 'preco-de-clube'),
  selection('Leve mais, pague menos', 'leve-mais'),
  comboCarousel('Café da tarde', 'combo-2'),
  { ...selection('Para aproveitar logo', 'para-aproveitar-logo'), action: null },
];

/**
 * The records are new at each call, but the `action` of a banner or notification is the object in
 * `campaigns` itself. Replace it in a record instead of changing its fields, or the change shows
 * up in each record of that campaign and in later calls.
 */
export const showcaseState = () => ({
  banners: banners(),
  carousels: carousels(),
  homeNotifications: notifications(),
});
