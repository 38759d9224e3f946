/*
 * Shows bundled pictures through `Image`, all square because of `size`, which the last story makes
 * smaller.
 */
import { Images } from '@/resources/images';
import { Image } from './Image';

export default { title: 'Image', component: Image, args: { source: Images.NoStoresDelivery, size: 195 } };

export const Basic = {};
export const Cashback = { args: { source: Images.CashbackEmptyState } };
export const Favorites = { args: { source: Images.FavoritesModal } };
export const MissingOffer = { args: { source: Images.NotFoundOffer } };
/**
 * The tint replaces the picture's own colours and keeps its shape.
 */
export const Tinted = { args: { source: Images.Icons.coupon, style: { tintColor: '#969696' }, size: 80 } };
