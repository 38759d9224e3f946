/*
 * Covers irregular, regular and unknown routes; an unknown one keeps even its "tab_", and a
 * missing one gives an empty string.
 */
import { parseRouteName } from './parseRouteName';

test.each([
  ['tab_club_home', 'Home'],
  ['home', 'EcommerceHome'],
  ['points_history', 'PointsHistory'],
  ['tab_cart', 'Cart'],
  ['tab_menu', 'tab_menu'],
  ['offers', 'offers'],
  ['', ''],
  [undefined, ''],
])('route %s is reported as "%s"', (route, name) => expect(parseRouteName(route)).toBe(name));
