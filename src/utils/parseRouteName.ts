/**
 * Turns route names into screen names for the analytics. A route is looked up without its "tab_":
 * first here, for names that its words don't give, then among the regular routes, whose names are
 * built from the route itself.
 */
const irregularNames = new Map([
  ['club_home', 'Home'],
  ['home', 'EcommerceHome'],
  ['offers_product_details', 'SalesDetails'],
  ['offers_activated', 'SalesActivated'],
  ['shopping_lists', 'Lists'],
  ['auth', 'Login'],
  ['register', 'UserRegister'],
  ['how_app_works', 'ConfigTutorial'],
  ['my_profile', 'ConfigUserData'],
  ['change_password', 'ConfigPassword'],
  ['voucher_activation', 'PointsVoucher'],
  ['cashback_activation', 'CashbackVoucher'],
  ['raffle_rules_web_view', 'RaffleRulesWebViewScreen'],
  ['address_form_modal', 'AddressForm'],
  ['select_store_new', 'SelectNewStore'],
]);

/**
 * A route missing from both collections is reported under its raw name, without an error.
 */
const regularRoutes = new Set(
  `notifications economizer economizer_details config external_site my_addresses points_tutorial points points_history
  raffle raffle_detail raffle_products_group cashback flyer_screen flyer_details club_shopping_list_details contact_us
  work_us address_form stores store_details cart checkout checkout_payment_method checkout_summary combo delivery_type
  delivery_mode select_address department orders order_details pix product_details search select_store
  shopping_list_details loyalty_card coupons_wallet coupons_history coupon_details coupons_register favorites`.split(
    /\s+/,
  ),
);

/**
 * The underscore is matched but not returned, so "points_history" becomes "PointsHistory".
 */
const toPascalCase = (key: string) => key.replace(/(^|_)(.)/g, (_, gap, letter: string) => letter.toUpperCase());

/** Returns a screen's name in the analytics. Routes without one keep their own. */
export function parseRouteName(routeName?: string | null) {
  if (!routeName) return '';
  const key = routeName.replace('tab_', '');
  // The fallback is the full route, not the key: "tab_menu" gives the unknown key "menu" and stays
  // "tab_menu".
  return irregularNames.get(key) ?? (regularRoutes.has(key) ? toPascalCase(key) : routeName);
}
