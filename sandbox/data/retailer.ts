/*
 * Supplies the retailer's side of the sandbox: its flags, one configuration for each flag, the
 * company, the menu buttons, the tutorial and the answer to the update check. `flagData` is the
 * source for both the flags and the configurations, so a change there reaches both. The list of
 * flags is built once at load, which is why flagOf() has to be defined above it, while the
 * configurations are built again at each call. The caller receives a deep copy, so changes to the
 * state never reach the constants here.
 */
import type { Data } from '../domain';
import { logo, picture } from '../pictures';
import type {
  ButtonType,
  Company,
  Configuration,
  MenuButton,
  RetailerFlag,
  TutorialSlide,
  UpdateCheck,
} from '../types.generated';

/**
 * Each step down to the colours is optional in the generated type, so NonNullable removes
 * undefined before each lookup.
 */
type Colors = NonNullable<NonNullable<NonNullable<Configuration['consumerApp']>['assets']>['colors']>;
/**
 * What differs between flags; configuration() fills in the rest. `club` and `shop` decide which
 * half of the app is active, and a flag may have both or neither.
 */
type FlagData = {
  id: string;
  name: string;
  icon: string;
  club: boolean;
  shop: boolean;
  colors: Data<Colors>;
  /**
   * Applied last and one level deep: a nested object given here replaces the default object whole,
   * so it must list each key it wants to keep.
   */
  overrides?: Data<Configuration>;
};

/**
 * Named once because flagOf() compares with `market` to pick the default flag.
 */
export const flagIds = {
  market: 'flag-mercado',
  emporium: 'flag-emporio',
  express: 'flag-express',
  wholesale: 'flag-atacado',
};

/** The account's flags, one for each kind of app: both sides, club, shop, neither. */
export const flagData: FlagData[] = [
  {
    id: flagIds.market,
    name: 'Mercado Vila',
    icon: 'basket',
    club: true,
    shop: true,
    colors: {
      primary: '#0b6b3a',
      primaryText: '#ffffff',
      primaryLight: '#d7efe0',
      primaryTextLight: '#0b4a2a',
      primaryDark: '#064a27',
      primaryTextDark: '#ffffff',
      secondary: '#f2a51a',
      secondaryText: '#2b1b00',
      secondaryLight: '#fdeecb',
      secondaryTextLight: '#5a3b00',
      secondaryDark: '#b87500',
      secondaryTextDark: '#ffffff',
      splash: '#0b6b3a',
      composition: {
        general: 'PRIMARY',
        components: [
          { name: 'HEADER', value: 'PRIMARY' },
          { name: 'SHORTCUTS', value: 'PRIMARY' },
          { name: 'TRIGGERS', value: 'PRIMARY' },
          { name: 'SIDE_MENU', value: 'MINIMAL' },
          { name: 'BOTTOM_MENU', value: 'MINIMAL' },
        ],
      },
      authScreenConfig: {
        textColor: '#ffffff',
        backgroundImage: picture(['leafy-green', 'tomato', 'carrot', 'cheese-wedge'], {
          tiled: true,
          background: '#064a27',
          width: 780,
          height: 1688,
        }),
      },
    },
  },
  {
    id: flagIds.emporium,
    name: 'Empório da Vila',
    icon: 'cheese-wedge',
    club: true,
    shop: false,
    colors: {
      primary: '#6d2140',
      primaryText: '#ffffff',
      primaryLight: '#f6e3ea',
      primaryTextLight: '#4f152d',
      primaryDark: '#4b1229',
      primaryTextDark: '#ffffff',
      secondary: '#e0c48a',
      secondaryText: '#35240a',
      composition: { general: 'SECONDARY', components: [{ name: 'SIDE_MENU', value: 'PRIMARY' }] },
    },
    overrides: { enable_header_gradient: true, enable_expanded_banner: true, enable_expanded_logo_home: true },
  },
  // Only two colours: the rest comes from the build.
  {
    id: flagIds.express,
    name: 'Vila Express',
    icon: 'delivery-truck',
    club: false,
    shop: true,
    colors: { primary: '#1d4ed8', primaryText: '#ffffff', secondary: '#facc15', secondaryText: '#1c1917' },
    overrides: { disable_register_with_cnpj: true, login_configuration: { accepts_legal_person: false } },
  },
  { id: flagIds.wholesale, name: 'Vila Atacado', icon: 'package', club: false, shop: false, colors: {} },
];

/**
 * `club` switches the club for app and web, `club_active` and the four modules together, and
 * `shop` does the same for the online shop, so the flags can't contradict each other unless
 * `overrides` does it. The same `colors` object stands in three places, for the assets as a whole,
 * the app and the web, and structuredClone() keeps it one object within the copy. Points and
 * cashback end on 31 December of the year in which the state is built, so they don't expire as the
 * sandbox ages. `overrides` must stay last: Vila Express sets `accepts_legal_person` to false
 * there, and an earlier spread would be undone by the default.
 */
const configuration = ({ id, name, icon, club, shop, colors, overrides }: FlagData): Data<Configuration> => ({
  retailerFlagId: id,
  accountId: 'demo',
  disable_register_with_cnpj: false,
  screen_components: ['PERSONALIZED_OFFERS', 'CLUB_OFFERS', 'ACTIVATABLE_OFFERS'],
  enable_nearest_store_sheet: true,
  enable_link_share: true,
  consumer_activation_after_sign_up: true,
  contacts: { phones: ['1935550100'], emails: ['atendimento@mercadovila.example.com'] },
  points: { end_date: `${new Date().getFullYear()}-12-31`, rate: 1, duration: { scale: 'YEAR', amount: 1 } },
  cashback: { end_date: `${new Date().getFullYear()}-12-31`, observation: 'Válido em todas as lojas participantes.' },
  login_configuration: { accepts_legal_person: true },
  sharing: { list: { header: `Minha lista no ${name}`, footer: 'Feita no aplicativo' } },
  club: { app: { active: club }, web: { active: club } },
  ecommerce: { app: { active: shop }, web: { active: shop } },
  club_active: club,
  ecommerce_active: shop,
  consumerApp: {
    startWithRetailerFlagSelector: false,
    assets: {
      colors,
      app: {
        alternativeFont: 'Poppins',
        colors,
        images: {
          masterIconNavbar: logo(name, icon, colors.primary),
          iconNavbar: logo(name, icon, colors.primary),
          roundedLogoImage: picture([icon], { background: '#ffffff', width: 128, height: 128 }),
        },
      },
      web: { colors },
    },
  },
  modules: {
    points: { active: club },
    cashback: { active: club },
    advanced_discounts: { active: club },
    cashback_percentage: { active: club },
  },
  app_update_type: 'NO_RECOMMENDED',
  enable_login_with_google: true,
  enable_bottom_menu_icon: false,
  enable_colorful_register_screen: false,
  enable_expanded_banner: false,
  enable_expanded_logo_home: false,
  enable_header_gradient: false,
  store_links: {
    app_store: 'https://apps.example.com/ios/mercado-vila',
    play_store: 'https://apps.example.com/android/mercado-vila',
  },
  ...overrides,
});

/**
 * The logo repeats the name, icon and primary colour of the market flag, and the phone and e-mail
 * repeat those in configuration(). Change them together.
 */
const company: Data<Company> = {
  domain: 'mercadovila.example.com',
  contactEmail: 'atendimento@mercadovila.example.com',
  phone: '1935550100',
  whatsapp: '19955500100',
  numberOfActiveStores: 8,
  filterByGeoLocalization: false,
  hasStoresWithDelivery: true,
  hasStoresWithPickUp: true,
  logo: logo('Mercado Vila', 'basket', '#0b6b3a'),
  logoMobile: logo('Mercado Vila', 'basket', '#0b6b3a'),
  productObservationTag: 'Imagens meramente ilustrativas.',
  thresholdProductExpiration: 5,
  skipInitialStep: false,
};

/**
 * The last slide ends by asking where the shopper wants to start, so new slides belong before it.
 */
const tutorial: Data<TutorialSlide>[] = [
  {
    title: 'Economia de verdade',
    text: 'Ative as ofertas do clube e pague menos no caixa: é só informar o seu CPF.',
    image: picture(['label'], { width: 480, height: 480 }),
  },
  {
    title: 'Compre sem sair de casa',
    text: 'Monte o carrinho pelo aplicativo e escolha entre receber em casa ou retirar na loja.',
    image: picture(['shopping-cart'], { width: 480, height: 480 }),
  },
  {
    title: 'Tudo em um só lugar',
    text: 'Pontos, cashback, cupons e listas de compras sempre à mão. Por onde você quer começar?',
    image: picture(['mobile-phone'], { width: 480, height: 480 }),
  },
];

/**
 * The button together with the place where it appears: side menu, shortcut or trigger. One flat
 * list holds the three kinds, and `buttonType` tells them apart.
 */
export type ButtonRecord = Data<MenuButton> & { buttonType: ButtonType };
/**
 * The halves of the app in which a button appears.
 */
type Sides = Pick<ButtonRecord, 'club' | 'ecommerce'>;

/**
 * These three are spread into the buttons, so each button has its own copy of the two fields. In
 * configuration(), `club` and `shop` are instead the booleans of a flag, which hide these
 * constants.
 */
const club: Sides = { club: true, ecommerce: false };
const shop: Sides = { club: false, ecommerce: true };
const both: Sides = { club: true, ecommerce: true };
/**
 * Fills in the defaults of an internal link with an external icon. `id` doubles as the link, so it
 * has to be a destination that the app knows. A button that differs is spread into a new object
 * with the changed field after it, as the green coupon does with `type`.
 */
const button = (buttonType: ButtonType, sides: Sides, id: string, title: string, icon: string): ButtonRecord => ({
  buttonType,
  id,
  title,
  icon,
  iconType: 'EXTERNAL',
  type: 'INTERNAL',
  link: id,
  flagText: '',
  fetchCustomUrl: null,
  ...sides,
});

/**
 * An id is unique within its `buttonType` only: `coupons_wallet` occurs as a menu item, a shortcut
 * and a trigger. The sides can differ as well, as `shopping_lists` is on both sides in the menu
 * but on the club side as a shortcut. To find a button, compare both fields.
 */
const menuButtons: ButtonRecord[] = [
  button('MENU', shop, 'department', 'Departamentos', 'table-cells-large'),
  button('MENU', shop, 'orders', 'Meus pedidos', 'receipt'),
  button('MENU', club, 'offers_activated', 'Promoções', 'circle-check'),
  button('MENU', club, 'FlyersScreen', 'Encarte digital', 'book-open'),
  button('MENU', club, 'points', 'Meus pontos', 'star'),
  button('MENU', club, 'cashback', 'Cashback', 'sack-dollar'),
  button('MENU', club, 'coupons_wallet', 'Meus cupons', 'ticket'),
  button('MENU', club, 'raffle', 'Sorteios', 'gift'),
  button('MENU', club, 'economizer', 'Economizômetro', 'piggy-bank'),
  button('MENU', club, 'loyalty_card', 'Carteira', 'id-card'),
  button('MENU', both, 'shopping_lists', 'Listas de compras', 'list-check'),
  button('MENU', both, 'my_addresses', 'Meus endereços', 'location-dot'),
  button('MENU', both, 'stores', 'Nossas lojas', 'store'),
  button('MENU', both, 'contact_us', 'Fale conosco', 'headset'),
  button('MENU', both, 'work_us', 'Trabalhe conosco', 'briefcase'),

  button('SHORTCUT', club, 'FlyersScreen', 'Encarte', 'book-open'),
  button('SHORTCUT', club, 'coupons_wallet', 'Cupons', 'ticket'),
  button('SHORTCUT', club, 'raffle', 'Sorteios', 'gift'),
  button('SHORTCUT', club, 'favorites', 'Favoritos', 'heart'),
  button('SHORTCUT', club, 'loyalty_card', 'Carteira', 'id-card'),
  button('SHORTCUT', club, 'shopping_lists', 'Listas', 'list-check'),
  button('SHORTCUT', club, 'stores', 'Lojas', 'store'),
  { ...button('SHORTCUT', club, 'green_coupon', 'Cupom Verde', 'leaf'), type: 'EXTERNAL' },
  // Shown to logged-in shoppers only.
  { ...button('SHORTCUT', club, 'adekz', 'Máquina Premiada', 'dice'), fetchCustomUrl: 'ADEKZ' },

  button('TRIGGER', club, 'coupons_wallet', 'Cupons', 'ticket'),
  button('TRIGGER', club, 'cashback', 'Cashback', 'sack-dollar'),
  // One of the app's own pictures, tinted.
  { ...button('TRIGGER', club, 'economizer', 'Economizômetro', 'piggy-bank'), iconType: 'INTERNAL' },
  button('TRIGGER', club, 'points', 'Pontos', 'star'),
];

/**
 * Exported because flags without a club are missing from the list below and have to be converted
 * separately. The grey is for a flag without colours of its own, such as Vila Atacado.
 */
export const flagOf = ({ id, name, icon, colors }: FlagData): Data<RetailerFlag> => ({
  id,
  name,
  default: id === flagIds.market,
  logoSelectorRetailerFlag: picture([icon], {
    text: name,
    background: colors.primary ?? '#2c2c2c',
    width: 800,
    height: 336,
  }),
});

/** The flags that can be chosen: those with a club. The action "listAllFlags" adds the others. */
const flags = flagData.filter(({ club }) => club).map(flagOf);

/**
 * One answer for the whole account, whichever flag is chosen.
 */
const update: Data<UpdateCheck> = { status: 'ok', store_url: 'https://apps.example.com/mercado-vila' };

/**
 * `flags` holds the two flags with a club, while `configurations` covers all four, so a flag
 * outside the list still has its configuration. structuredClone() throws on functions, so the
 * constants above must remain plain data.
 */
export const retailerState = () =>
  structuredClone({ flags, configurations: flagData.map(configuration), company, menuButtons, tutorial, update });
