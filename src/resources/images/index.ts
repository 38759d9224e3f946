/*
 * Gathers the pictures into one object, so that they can be looked up by name. Bitmaps pass
 * through a helper that only fixes their type, drawings are added as components, and the icons sit
 * one level deeper, under `Icons`.
 */
import type { ImageSourcePropType } from 'react-native';
import { AddGoogleWallet } from './drawings/AddGoogleWallet';
import { AddToListCircle } from './drawings/AddToListCircle';
import { Arrow } from './drawings/Arrow';
import { Store } from './drawings/Store';
import { Ticket } from './drawings/Ticket';
import { iconPictures } from './iconPictures';

/**
 * Returns its argument unchanged. It's there for the type: the values become `ImageSourcePropType`
 * while the literal names stay known, so a misspelt name doesn't compile.
 */
const bitmaps = <Name extends string>(sources: Record<Name, ImageSourcePropType>) => sources;

/**
 * The drawing comes after the spread, so it wins over a picture of the same name.
 */
const Icons = { ...iconPictures, add_to_list_circle: AddToListCircle };

/** The app's own pictures by name: bitmaps are sources for `Image`, drawings are components. */
export const Images = {
  ...bitmaps({
    Marker: require('./marker.png'),
    PicPay: require('./picpay.png'),
    Money: require('./money.png'),
    LogoMobile: require('./logo-mobile.png'),
    NotFound: require('./not_found.png'),
    NotFoundOffer: require('./img/offer_placeholder.png'),
    LogoMenu: require('./logo-menu.png'),
    PlayStore: require('./playstore.png'),
    AppleStore: require('./applestore.png'),
    GoogleSecurityCertificate: require('./googleSecurityCertificate.png'),
    CloudflareSecurityCertificate: require('./cloudflareSecurityCertificate.png'),
    NoStoresDelivery: require('./no_stores_delivery.png'),
    CashbackEmptyState: require('./cashback_empty_state.png'),
    FavoritesModal: require('./favorites_modal.png'),
  }),
  Arrow,
  Store,
  Ticket,
  AddGoogleWallet,
  Icons,
};
