/*
 * Builds the bodies of SVG drawings as strings, keyed by the path of the bitmap they become,
 * without its extension. The helpers return markup for a view box of 24 by 24 (glyphs, stroked
 * lines, shapes with holes), and are combined by nesting and concatenation. `draw.ts` wraps each
 * body in an `svg` element of the given size and takes a screenshot, with the icon fonts loaded
 * that the glyphs need. Holes are drawn in black, the helpers' default colour, because black hides
 * what it covers in a mask.
 */
import glyphs from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/FontAwesome6Free.json';

/**
 * Only names in the font's glyph map compile; otherwise a misspelt one would end up as an
 * `undefined` character code in the markup.
 */
type GlyphName = keyof typeof glyphs;

/** A glyph of the app's icon font (Font Awesome Free, CC BY 4.0), in a view box of 24 by 24. */
const glyph = (name: GlyphName, { x = 12, y = 12, size = 19, fill = '#000' } = {}) =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" text-anchor="middle" dominant-baseline="central">&#${glyphs[name]};</text>`;

/** Cuts `holes` out of `shape`. */
const cut = (shape: string, holes: string) =>
  `<mask id="cut" maskUnits="userSpaceOnUse" x="0" y="0" width="24" height="24"><path fill="#fff" d="M0 0h24v24H0z"/>${holes}</mask><g mask="url(#cut)">${shape}</g>`;

/**
 * Without `fill="none"` the browser would also fill the area that an open path encloses.
 */
const line = (d: string, width: number, color = '#000') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const struck = (shape: string) => cut(shape, line('M3 4.5l18 17', 3)) + line('M3 3l18 17.5', 2);
/**
 * A disc 21 units wide with holes. `cut` gives its mask the same id each time, so a drawing can
 * contain only one result of `ring`, `struck` or `cut`: a second would refer to the first one's
 * mask.
 */
const ring = (holes: string) => cut('<circle cx="12" cy="12" r="10.5"/>', holes);

/**
 * Smaller than a glyph's default of 19, so that a rim of the badge or ticket stays around the
 * hole.
 */
const percent = (size = 8) => glyph('percent', { size });
/**
 * A ticket of 22 by 14 units, centred on 12, 12, with a round notch 2.5 units deep in each short
 * side. Scaled by .583 and moved by 5, as in 'icon/coupons/coupon_circle', it stays centred: 12 ×
 * .583 + 5 ≈ 12.
 */
const ticket =
  '<path d="M3.5 5h17A2.5 2.5 0 0 1 23 7.5v2a2.5 2.5 0 0 0 0 5v2a2.5 2.5 0 0 1-2.5 2.5h-17A2.5 2.5 0 0 1 1 16.5v-2a2.5 2.5 0 0 0 0-5v-2A2.5 2.5 0 0 1 3.5 5z"/>';
/**
 * Path data for two crossing strokes, each 2r long: plus(18, 15, 3.5) gives M14.5 15h7M18 11.5v7.
 * It isn't an element yet, so it can be appended to other strokes, as in 'img/add_to_list', and
 * needs `line` to be drawn.
 */
const plus = (x: number, y: number, r: number) => `M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`;

/**
 * `size` is the side of the square bitmap in pixels, while `body` is measured in units of the view
 * box: another size changes the resolution, not the layout.
 */
type Drawing = { size: number; body: string };
/**
 * 96 pixels for 24 units: a stroke 2 units wide becomes 8 pixels.
 */
const small = (body: string): Drawing => ({ size: 96, body });
/**
 * 12 pixels per unit, three times as many as with `small`.
 */
const large = (body: string): Drawing => ({ size: 288, body });

/** Shapes in a single colour on a transparent background, so that the app can tint them. */
export const icons: Record<string, Drawing> = {
  'icon/lock': small(glyph('lock')),
  'icon/no_connection': small(struck(glyph('wifi', { size: 17 }))),
  'icon/refresh': small(glyph('rotate-right')),
  'icon/contact_us': small(glyph('headset')),
  'icon/mail': small(glyph('envelope')),
  'icon/phone': small(glyph('phone')),
  'icon/offer': small(cut(glyph('certificate', { size: 22 }), percent())),
  'icon/points/machine': small(glyph('cash-register')),
  'icon/points/question': small(glyph('circle-question')),
  'icon/points/ticket': small(glyph('ticket', { size: 18 })),
  'icon/points/vector': small(glyph('star', { size: 18 })),
  'icon/points/voucher': small(glyph('gift')),
  'icon/points/mini_voucher': small(cut(ticket, glyph('star', { size: 8 }))),
  'icon/ios_shared': small(glyph('arrow-up-from-bracket')),
  'icon/android_shared': small(glyph('share-nodes')),
  'icon/newspaper': small(glyph('newspaper')),
  'icon/facebook': small(glyph('facebook')),
  'icon/cashback': small(glyph('hand-holding-dollar', { size: 18 })),
  'icon/no_cashback': small(struck(glyph('hand-holding-dollar', { size: 18 }))),
  'icon/exclamation': small(glyph('circle-exclamation')),
  'icon/locked': small(ring(glyph('lock', { size: 10 }))),
  'icon/interrogation': small(glyph('question')),
  'icon/filter_back': small(glyph('filter')),
  'icon/clover': small(glyph('clover', { size: 20 })),
  'icon/chevron_double_down': small(glyph('angles-down')),
  'icon/chevron_double_up': small(glyph('angles-up')),
  'icon/coupons': small(glyph('ticket', { size: 18 })),
  'icon/products': small(glyph('box-open', { size: 17 })),
  'icon/raffle_winner_icon': { size: 360, body: glyph('trophy', { size: 20 }) },
  'icon/raffle_lose_icon': { size: 288, body: glyph('face-sad-tear', { size: 21 }) },
  'icon/scroll': small(glyph('scroll')),
  'icon/robot': small(glyph('robot', { size: 18 })),
  'icon/cog': small(glyph('gear')),
  'icon/book-open': small(glyph('book-open', { size: 18 })),
  'icon/ticket-alt': small(glyph('ticket-simple', { size: 18 })),
  'icon/shopping-bag': small(glyph('basket-shopping', { size: 18 })),
  'icon/piggy-bank': small(glyph('piggy-bank', { size: 18 })),
  'icon/login': small(glyph('right-to-bracket')),
  'icon/logout': small(glyph('right-from-bracket')),
  'icon/ecommerce_icon': small(glyph('bag-shopping', { size: 20 })),
  'icon/club_icon': small(cut(glyph('certificate', { size: 22 }), glyph('star', { size: 8.5 }))),
  'icon/category': small(
    '<rect x="2.5" y="2.5" width="8.5" height="8.5" rx="2"/><rect x="13" y="2.5" width="8.5" height="8.5" rx="2"/><rect x="2.5" y="13" width="8.5" height="8.5" rx="2"/><rect x="13" y="13" width="8.5" height="8.5" rx="2"/>',
  ),
  'icon/home': small(glyph('house', { size: 18 })),
  'icon/shopping-list': small(glyph('clipboard-list', { size: 20 })),
  'icon/order': small(glyph('receipt', { size: 20 })),
  'icon/shopping-cart': small(glyph('cart-shopping', { size: 18 })),
  'img/add_to_list': small(line(`M3 6h18M3 12h9M3 18h9${plus(18, 15, 3.5)}`, 2.2)),
  'icon/coupons/coupon': large(cut(ticket, percent(9))),
  'icon/coupons/coupon_plus': large(cut(ticket, line(plus(12, 12, 3.5), 2))),
  'icon/coupons/coupon_broken': large(cut(ticket, line('M13.5 3.5 10.5 9l3.5 3.5-4 8', 1.8))),
  'icon/coupons/coupon_circle': large(
    ring(`<g transform="translate(5 5) scale(.583)">${ticket}</g>`) + glyph('percent', { size: 5 }),
  ),
  money: small(glyph('money-bill-wave', { size: 18 })),
  'logo-mobile': large(glyph('mobile-screen', { size: 21 })),
  'logo-menu': large(glyph('basket-shopping', { size: 18 })),
  playstore: small(glyph('google-play')),
  applestore: small(glyph('app-store-ios')),
  googleSecurityCertificate: small(cut(glyph('shield', { size: 22 }), glyph('google', { size: 10 }))),
  cloudflareSecurityCertificate: small(cut(glyph('shield', { size: 22 }), glyph('cloudflare', { size: 9 }))),
};
