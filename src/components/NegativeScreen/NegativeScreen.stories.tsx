/*
 * Stories of the empty state: with the default bag, a button, an icon, and a picture with and
 * without its own colours.
 */
import { Button } from '@/components/Button/Button';
import { Images } from '@/resources/images';
import { NegativeScreen } from './NegativeScreen';

export default {
  title: 'NegativeScreen',
  component: NegativeScreen,
  args: { title: 'Sua lista está vazia', subtitle: 'Os produtos que você adicionar aparecem aqui.' },
};

export const Basic = {};
export const WithButton = { args: { afterComponent: <Button>Ver ofertas</Button> } };
export const Icon = { args: { iconProps: { icon: 'cart-shopping', size: '8xl' } } };
/**
 * `isImage` keeps the picture's colours; the next story leaves it out, so its picture is tinted.
 */
export const Picture = { args: { internalIconProps: { source: Images.NoStoresDelivery, size: 200, isImage: true } } };
export const TintedPicture = { args: { internalIconProps: { source: Images.Icons.coupon, size: 80 } } };
