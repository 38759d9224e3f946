/*
 * Provides sample content for the club's home: pages of selected offers, highlights, banners,
 * flyers and social networks. `clubHomeState` joins the fixed lists, adds a selection for each
 * highlight and returns a deep copy, so a change to one state doesn't reach the constants or the
 * next state. Records refer to each other by plain ids: a banner's action names a schedule,
 * campaign or flyer, and `unitIds` names units. Renaming an id therefore means changing it
 * wherever it's used.
 */
import { day } from '../dates';
import type { Data } from '../domain';
import { picture } from '../pictures';
import type { ActionLink, AppBanner, AppHighlightedOffer, HighlightedOfferType, SocialMedia } from '../types.generated';
import type { Theme } from './offers';

/**
 * The default for banners, and the units of the weekly flyer. `u-306` isn't among them: it has a
 * banner and a flyer of its own.
 */
const marketUnits = ['u-301', 'u-302', 'u-303', 'u-304'];

/** The kinds of pages with selected offers, named after the query's argument for them. */
export type SelectionKind = 'offersScheduleId' | 'campaignId' | 'omniCampaignId' | 'highlightedOfferId';
/**
 * An id is looked up together with its kind. The theme decides which offers the page has; it's
 * null in the selections whose id ends in 0, which have none.
 */
export type Selection = { id: string; kind: SelectionKind; theme: Theme | null };

/** The number in an id says how many offers the page has. With six or fewer, related offers follow them. */
const selections: Selection[] = [
  { id: 'schedule-7', kind: 'offersScheduleId', theme: 'barbecue' },
  { id: 'schedule-3', kind: 'offersScheduleId', theme: 'breakfast' },
  { id: 'schedule-0', kind: 'offersScheduleId', theme: null },
  { id: 'campaign-7', kind: 'campaignId', theme: 'cleaning' },
  // Its offers have to be activated.
  { id: 'campaign-3', kind: 'campaignId', theme: 'pasta' },
  { id: 'campaign-0', kind: 'campaignId', theme: null },
  { id: 'omni-7', kind: 'omniCampaignId', theme: 'barbecue' },
  { id: 'omni-3', kind: 'omniCampaignId', theme: 'breakfast' },
  { id: 'omni-0', kind: 'omniCampaignId', theme: null },
];

/**
 * `id` and `theme` are also copied into a selection, so a highlight and its page of offers can't
 * drift apart.
 */
export type Highlight = Data<AppHighlightedOffer> & {
  id: string;
  type: HighlightedOfferType;
  theme: Theme | null;
  unitIds: string[];
};

/**
 * Every scene is 1200 wide, so the height alone sets its shape: 500 for most banners, 750 for the
 * taller one and 834 for expanded highlights.
 */
const scene = (text: string, icons: string[], background: string, height: number) =>
  picture(icons, { text, background, width: 1200, height });

/**
 * Expanded highlights have a `bannerImage`, and the default one that is complete has an
 * `iconImage` instead.
 */
const highlights: Highlight[] = [
  {
    id: 'highlight-7',
    type: 'EXPANDED',
    theme: 'barbecue',
    unitIds: ['u-301', 'u-304'],
    displayTitle: 'Churrasco completo',
    bannerImage: scene('Churrasco completo', ['cut-of-meat'], '#8c2f1b', 834),
  },
  {
    id: 'highlight-cleaning',
    type: 'DEFAULT',
    theme: 'cleaning',
    unitIds: ['u-301', 'u-303'],
    displayTitle: 'Faxina em dia',
    iconImage: picture(['sponge'], { background: '#d6f1ee', width: 160, height: 160 }),
  },
  {
    id: 'highlight-1',
    type: 'EXPANDED',
    theme: 'dessert',
    unitIds: ['u-302'],
    displayTitle: 'Domingo tem sorvete',
    bannerImage: scene('Domingo tem sorvete', ['soft-ice-cream'], '#7a3b69', 834),
  },
  // The app shows neither: one lacks its picture, the other its offers.
  { id: 'highlight-plain', type: 'DEFAULT', theme: 'pasta', unitIds: ['u-302'], displayTitle: 'Noite italiana' },
  {
    id: 'highlight-0',
    type: 'EXPANDED',
    theme: null,
    unitIds: ['u-303'],
    displayTitle: 'Em breve',
    bannerImage: scene('Em breve', ['wrapped-gift'], '#0b6b3a', 834),
  },
];

/**
 * This `offersScheduleId` is separate from the one inside an action: `banner-barbecue` has it only
 * in its action, while `banner-schedule-7` has it here and has no action.
 */
export type BannerRecord = Data<AppBanner> & { _id: string; unitIds: string[]; offersScheduleId: string | null };

/**
 * Overrides are spread last, so they replace the defaults: `banner-schedule-7` passes an empty
 * `unitIds` and so belongs to no unit.
 */
const banner = (
  _id: string,
  image_url: string,
  action: ActionLink | null,
  overrides?: Partial<BannerRecord>,
): BannerRecord => ({ _id, image_url, action, unitIds: marketUnits, offersScheduleId: null, ...overrides });

/**
 * The actions cover one case each of schedule, campaign, omni campaign, flyer, internal page,
 * external link and custom URL, and null for a banner that leads nowhere.
 */
const banners = [
  banner('banner-barbecue', scene('Semana do churrasco', ['cut-of-meat', 'beer-mug'], '#8c2f1b', 500), {
    __typename: 'ActionViewSales',
    offersScheduleId: 'schedule-7',
  }),
  banner('banner-pasta', scene('Ative e pague menos na macarronada', ['spaghetti', 'tomato'], '#b4530a', 500), {
    __typename: 'ActionViewCampaignSales',
    campaignId: 'campaign-3',
  }),
  banner('banner-breakfast', scene('Café da manhã de hotel em casa', ['croissant', 'hot-beverage'], '#6b4226', 500), {
    __typename: 'ActionViewOmniCampaignSales',
    omniCampaignId: 'omni-3',
  }),
  banner('banner-flyer', scene('Chegou o encarte da semana', ['rolled-up-newspaper'], '#0b6b3a', 500), {
    __typename: 'ActionViewFlyer',
    flyerId: 'flyer-week',
  }),
  banner('banner-cashback', scene('Compre e receba parte de volta', ['money-bag', 'coin'], '#1f5f8b', 500), {
    __typename: 'ActionInternalPage',
    to: 'cashback',
  }),
  banner('banner-recipes', scene('Receitas com o que está na safra', ['shallow-pan-of-food'], '#4c6b1f', 500), {
    __typename: 'ActionExternalLink',
    to: 'https://mercadovila.example.com/receitas',
  }),
  banner('banner-prizes', scene('Gire e ganhe na Máquina Premiada', ['slot-machine'], '#5b2a86', 500), {
    __typename: 'ActionViewFetchCustomUrl',
    type: 'ADEKZ',
  }),
  banner('banner-music', scene('Sábado tem música ao vivo na loja', ['guitar', 'microphone'], '#24386b', 500), null),
  // This picture doesn't exist.
  banner('banner-broken', '/images/gone.png', null, { unitIds: ['u-302'] }),
  // This flag shows taller banners.
  banner(
    'banner-cheese',
    scene('Queijos e vinhos que combinam', ['cheese-wedge'], '#6d2140', 750),
    { __typename: 'ActionInternalPage', to: 'club_offers' },
    { unitIds: ['u-306'] },
  ),

  banner('banner-schedule-7', scene('Tudo para o churrasco', ['cut-of-meat', 'fire'], '#8c2f1b', 500), null, {
    offersScheduleId: 'schedule-7',
    unitIds: [],
  }),
];

/** A flyer's page shows the offers of some departments, by name, or of a theme. */
export type FlyerPageRecord = {
  title: string;
  background: string;
  /**
   * Spelled like the names in departments.ts, accents included, so a department renamed there has
   * to be renamed here too.
   */
  departments?: string[];
  theme?: Theme;
  wide?: boolean;
};
export type FlyerRecord = {
  _id: string;
  title: string;
  description: string;
  lastDay: string;
  unitIds: string[];
  pages: FlyerPageRecord[];
};

/**
 * A function rather than a constant, so that `lastDay` is worked out for each new state and not
 * once when the module loads.
 */
const flyers = (): FlyerRecord[] => [
  {
    _id: 'flyer-week',
    title: 'Encarte da semana',
    description: 'Ofertas da semana',
    lastDay: day(6),
    unitIds: marketUnits,
    pages: [
      { title: 'Carnes e feira fresca', background: '#0b6b3a', departments: ['Carnes e peixes', 'Hortifrúti'] },
      { title: 'Despensa cheia', background: '#b4530a', departments: ['Mercearia', 'Doces e biscoitos', 'Padaria'] },
      { title: 'Casa limpa', background: '#1f7a74', departments: ['Limpeza'], wide: true },
      { title: 'Bebidas e laticínios', background: '#1f5f8b', departments: ['Bebidas', 'Frios e laticínios'] },
    ],
  },
  {
    _id: 'flyer-barbecue',
    title: 'Especial churrasco',
    description: 'Tudo para o churrasco do fim de semana',
    lastDay: day(3),
    unitIds: ['u-301', 'u-303'],
    pages: [{ title: 'Especial churrasco', background: '#8c2f1b', theme: 'barbecue', wide: true }],
  },
  {
    _id: 'flyer-emporium',
    title: 'Seleção do Empório',
    description: 'Queijos, pães e vinhos da semana',
    lastDay: day(6),
    unitIds: ['u-306'],
    pages: [
      { title: 'Seleção do Empório', background: '#6d2140', departments: ['Frios e laticínios', 'Padaria', 'Bebidas'] },
    ],
  },
];

const profile = (network: string) => `https://${network}.example.com/mercadovila`;
/**
 * A network that the shop doesn't use is an empty string, not null or a missing key. WhatsApp's
 * link ends in a number instead of the profile's name, so `profile` can't build it.
 */
const allNetworks: SocialMedia = {
  facebook: profile('facebook'),
  instagram: profile('instagram'),
  whatsapp: 'https://whatsapp.example.com/5519955500100',
  youtube: profile('youtube'),
  linkedin: '',
  twitter: '',
  tiktok: profile('tiktok'),
};
const noNetwork: SocialMedia = {
  facebook: '',
  instagram: '',
  whatsapp: '',
  youtube: '',
  linkedin: '',
  twitter: '',
  tiktok: '',
};

/** By the unit's `_id`; "" is for all others. With one or two networks, the app shows their names too. */
const socialMedia: Record<string, SocialMedia> = {
  '': allNetworks,
  'u-302': { ...noNetwork, instagram: allNetworks.instagram, youtube: allNetworks.youtube },
  'u-307': noNetwork,
};

export const clubHomeState = () => {
  // Highlights join the selections under their own ids. Two of these, `highlight-cleaning` and
  // `highlight-plain`, contain no number, so nothing can be read from them about how many offers
  // there are.
  const highlighted = highlights.map(({ id, theme }): Selection => ({ id, kind: 'highlightedOfferId', theme }));
  const offerSelections = [...selections, ...highlighted];
  // `structuredClone` accepts plain data only: a function in any of these records would make it
  // throw. It also keeps shared references, so banners with the default units still share one
  // array within a state. Give a banner a new `unitIds` rather than changing the array in place.
  return structuredClone({ offerSelections, highlights, clubBanners: banners, flyers: flyers(), socialMedia });
};
