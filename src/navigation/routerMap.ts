/*
 * Holds the table of the app's routes and turns it into the map from which the navigators register
 * their screens. An entry in `routes` joins a screen with its header, its way of opening and its
 * conditions, mostly through the small presets that are spread into it. `routerMap` then completes
 * each entry: it gets a name, and its screen is wrapped by `remountPerShopper` unless it's a
 * login. A route thus has a key, for links, and a name, for navigation, which can differ:
 * `isRouteKey` checks the first and `routeNamed` searches by the second.
 */
import type { ComponentType } from 'react';
import { CustomNavbarImageTitle } from '@/components/company/CustomNavbarImageTitle/CustomNavbarImageTitle';
import type { RouteName } from '@/hooks/routes';
import { Addresses } from '@/screens/addresses';
import { AppBlocked } from '@/screens/appBlocked';
import { Auth } from '@/screens/auth';
import { Cart } from '@/screens/cart';
import { Cashback } from '@/screens/cashback';
import { Checkout } from '@/screens/checkout';
import { ClubHome } from '@/screens/clubHome';
import { ClubOffers } from '@/screens/clubOffers';
import { Config } from '@/screens/config';
import { Contact } from '@/screens/contact';
import { Coupons } from '@/screens/coupons';
import { Delivery } from '@/screens/delivery';
import { Economizer } from '@/screens/economizer';
import { ExternalSite } from '@/screens/externalSite';
import { Flyers } from '@/screens/flyers';
import { Lists } from '@/screens/lists';
import { LoyaltyCard } from '@/screens/loyaltyCard';
import { Notifications } from '@/screens/notifications';
import { Orders } from '@/screens/orders';
import { Points } from '@/screens/points';
import { Product } from '@/screens/product';
import { Profile } from '@/screens/profile';
import { Raffle } from '@/screens/raffles';
import { Register } from '@/screens/register';
import { Search } from '@/screens/search';
import { SelectStore } from '@/screens/selectStore';
import { Storefront } from '@/screens/storefront';
import { Stores } from '@/screens/stores';
import { Tutorial } from '@/screens/tutorial';
import { remountPerShopper } from './page/remountPerShopper';

/**
 * Every option may be left out, so `{}` is a valid entry, as for `tab_menu`. Such an entry still
 * gets a name in `routerMap`, but code that registers screens has to skip it or supply a component
 * itself, as `StackNavigator` does.
 */
interface RouteOptions {
  /** Undefined for the navigators, which have screens of their own. */
  screen?: ComponentType & { preload: () => Promise<void> };
  /** The name by which the route is opened; by default its key. */
  name?: RouteName;
  /** A translation key, or a text that's shown as it is. */
  title?: string;
  /** Replaces the title. */
  headerTitle?: ComponentType;
  /**
   * Independent of `title`: `home` and `department` have a title but don't set this. Most entries
   * get it from a preset.
   */
  showHeader?: boolean;
  /** Opens as a modal, from below. */
  showAsModal?: boolean;
  /**
   * The presets `image` and `modal` don't set it. An entry that wants both the image and the
   * primary colours spreads `image` and `primary`, as `raffle` does.
   */
  colorStyle?: 'primary' | 'secondary';
  /** A question mark on the right that opens this route. */
  headerRight?: RouteName;
  /**
   * Concerns this route wherever it's opened. `TabNavigator` clears the left side for the tabs of
   * the menu by itself, whatever is set here.
   */
  noHeaderLeft?: boolean;
  /** Requires a chosen unit: without one, the shopper is first redirected to the selection. */
  needsUnit?: boolean;
  /** Logs the shopper in and then closes, so it isn't remounted for the new consumer. */
  isLogin?: boolean;
}

/**
 * An entry as the navigators get it. The name is required here, because `routerMap` fills in the
 * key where the table has none.
 */
export type RouteEntry = RouteOptions & { name: RouteName };

/**
 * A header with neither colours nor an image of its own.
 */
const header = { showHeader: true } as const;
/**
 * The component takes the place of the title, so several entries with this preset have no `title`
 * at all.
 */
const image = { headerTitle: CustomNavbarImageTitle, showHeader: true } as const;
/**
 * Without `as const`, `colorStyle` would widen to `string` and the entries would no longer satisfy
 * `RouteOptions`.
 */
const primary = { showHeader: true, colorStyle: 'primary' } as const;
/**
 * For modals with a header. `select_store_new` sets `showAsModal` by itself, since it's a modal
 * that doesn't ask for one.
 */
const modal = { showHeader: true, showAsModal: true } as const;

/**
 * Of two spreads, the later wins for a property that both have. In `cashback`, `image` gives the
 * header title and `primary` the colour, while both say `showHeader: true`, so their order doesn't
 * matter there. A screen may serve several routes: `address_form` and `address_form_modal` differ
 * only in how they open. Names have to stay unique, as the stack registers its screens by them.
 */
const routes = {
  // Club
  offers_schedule: { screen: ClubOffers.OffersSchedule, ...image, needsUnit: true },
  cashback: {
    screen: Cashback.Main,
    title: 'screen.cashback_main.header.title',
    ...image,
    ...primary,
    needsUnit: true,
  },
  cashback_activation: {
    screen: Cashback.Activation,
    title: 'screen.cashback_activation.title',
    ...modal,
    needsUnit: true,
  },
  club_home: { screen: ClubHome.Main, title: 'component.menu.club', noHeaderLeft: true, needsUnit: true },
  club_shopping_list_details: {
    screen: Lists.ClubDetails,
    title: 'screen.club_shopping_list_details.title',
    ...primary,
  },
  economizer: { screen: Economizer.Main, title: '', ...image },
  economizer_details: { screen: Economizer.Details, title: '', ...image },
  flyer_screen: { screen: Flyers.Main, title: 'screen.flyers.title', ...image, ...primary, needsUnit: true },
  flyer_details: { screen: Flyers.Details, title: '', ...primary, needsUnit: true },
  offers: { screen: ClubOffers.Offers, name: 'club_offers', ...image, needsUnit: true },
  offers_activated: { screen: ClubOffers.Offers, ...image, needsUnit: true },
  offers_product_details: { screen: ClubOffers.ProductOfferDetails, ...image, ...primary, needsUnit: true },
  points: {
    screen: Points.Main,
    title: 'screen.points_main.title',
    ...primary,
    headerRight: 'points_tutorial',
    needsUnit: true,
  },
  points_history: {
    screen: Points.History,
    title: 'screen.points_history.title',
    ...primary,
    headerRight: 'points_tutorial',
    needsUnit: true,
  },
  points_tutorial: { screen: Points.Tutorial, title: 'screen.points_tutorial.title', ...primary, needsUnit: true },
  voucher_activation: {
    screen: Points.VoucherActivation,
    title: 'screen.voucher_activation.title',
    ...primary,
    headerRight: 'points_tutorial',
    needsUnit: true,
  },
  raffle: { screen: Raffle.Main, title: 'screen.raffle.title', ...image, ...primary, needsUnit: true },
  raffle_detail: { screen: Raffle.Detail, title: 'screen.raffle.title', ...image, ...primary, needsUnit: true },
  raffle_products_group: { screen: Raffle.ProductsGroup, ...modal },
  raffle_rules: { screen: Raffle.Rules, title: 'screen.raffle.web_view.title', ...modal },
  raffle_rules_web_view: {
    screen: Raffle.RulesWebView,
    title: 'screen.raffle.web_view.title',
    ...modal,
    needsUnit: true,
  },
  coupons_wallet: { screen: Coupons.Wallet, ...image, headerRight: 'coupons_history' },
  coupons_history: { screen: Coupons.History, ...image },
  coupon_details: { screen: Coupons.Details, title: 'screen.coupon_details.title', ...modal },
  coupons_register: { screen: Coupons.Register, title: 'screen.coupon_register.title', ...modal },
  loyalty_card: { screen: LoyaltyCard.Main, ...modal },
  favorites: { screen: ClubOffers.Favorites, ...image },

  // Account and stores
  auth: { screen: Auth.Main, title: '', ...primary, isLogin: true },
  change_password: { screen: Profile.ChangePassword, title: 'screen.change_password.title', ...primary },
  config: { screen: Config.Main, title: 'screen.config.title', ...primary },
  stores: { screen: Stores.Map, title: 'screen.stores.title', ...image, ...primary },
  store_details: { screen: Stores.Details, title: 'screen.stores.title', ...image, ...primary },
  contact_us: { screen: Contact.ContactUs, title: 'screen.store_forms.contact.header_title', ...header },
  external_site: { screen: ExternalSite.Main, title: '', ...primary },
  my_addresses: { screen: Addresses.MyAddresses, title: 'screen.my_addresses.title', ...primary },
  my_profile: { screen: Profile.MyProfile, title: 'screen.my_profile.title', ...primary },
  notifications: { screen: Notifications.Main, title: 'screen.notifications.title', ...image, ...primary },
  register: { screen: Register.Main, title: 'screen.register.title', ...image, ...primary, isLogin: true },
  select_store_new: { screen: SelectStore.Main, showAsModal: true },
  shopping_lists: { screen: Lists.ShoppingLists, title: 'screen.shopping_lists.title', ...primary },
  how_app_works: { screen: Tutorial.Main, title: 'screen.tutorial.title' },
  unavaliable: { screen: AppBlocked.Unavailable, title: 'screen.unavailable.title' },
  update: { screen: AppBlocked.Update, title: 'screen.update.title' },
  work_us: { screen: Contact.WorkUs, title: 'screen.store_forms.work.header_title', ...header },

  // Online shop
  address_form: { screen: Addresses.AddressForm, title: '', ...header },
  address_form_modal: { screen: Addresses.AddressForm, title: '', ...modal },
  barcode_scanner: { screen: Search.BarcodeScanner, title: 'screen.barcode_scanner.title', ...primary },
  cart: { screen: Cart.Main, title: 'screen.cart.title', ...primary },
  checkout: { screen: Checkout.ScheduleDate, title: 'screen.checkout.schedule_date.title', ...primary },
  checkout_payment_method: {
    screen: Checkout.PaymentMethod,
    title: 'screen.checkout.payment_method.title',
    ...primary,
  },
  checkout_summary: { screen: Checkout.Summary, title: 'screen.checkout.summary.title', ...primary },
  combo: { screen: Product.Combo, title: '', ...header },
  delivery_type: { screen: Delivery.DeliveryType, title: '', ...header },
  delivery_mode: { screen: Delivery.DeliveryMode, title: 'MODO DE ENTREGA', ...modal },
  select_address: { screen: Delivery.SelectAddress, title: 'SELEÇÃO DE ENDEREÇO', ...modal },
  department: { screen: Storefront.Departments, title: 'component.menu.department' },
  home: { screen: Storefront.Home, title: 'component.menu.ecommerce' },
  orders: { screen: Orders.History, title: 'screen.order_history.title', ...primary },
  order_details: { screen: Orders.Details, title: 'screen.order_details.title', ...primary },
  order_review: { screen: Orders.Review, title: 'screen.order_review.title', ...modal },
  pix: { screen: Orders.Pix, title: 'screen.pix.title', ...primary },
  product_details: { screen: Product.Details, title: '', ...header },
  search: { screen: Search.Main, ...image },
  select_store: { screen: Delivery.SelectStore, ...header },
  shopping_list_details: { screen: Lists.ShopDetails, title: 'screen.shopping_list_details.title', ...primary },

  more: { screen: Config.Main, title: 'screen.more.title' },
  tab_menu: {},
  main_stack: {},
} satisfies Record<string, RouteOptions>;
/**
 * A union of the literal keys, which `satisfies` preserves. If `routes` were annotated as a
 * `Record<string, RouteOptions>` instead, this would be `string`, and a misspelt key such as
 * `routerMap.crat` would compile.
 */
type RouteKey = keyof typeof routes;

/** All routes by their keys, which the back end's menus use too. */
export const routerMap = Object.fromEntries(
  Object.entries<RouteOptions>(routes).map(([key, { screen, ...options }]) => [
    key,
    { name: key, ...options, screen: screen && !options.isLogin ? remountPerShopper(screen) : screen },
  ]),
) as Record<RouteKey, RouteEntry>;

/**
 * Checks keys, not names: "offers" passes, but "club_offers" doesn't. `Object.hasOwn` also refuses
 * what objects inherit, such as "constructor", which the `in` operator would accept.
 */
export const isRouteKey = (link: string): link is RouteKey => Object.hasOwn(routerMap, link);

/**
 * Searches by name: "club_offers" finds the entry with the key `offers`, while "offers" finds
 * nothing, since that entry's own name replaced its key. The result is undefined for an unknown
 * name, so callers have to handle that.
 */
export const routeNamed = (name: string) => Object.values(routerMap).find((route) => route.name === name);
