import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { DeliveryModeChecker } from './DeliveryModeChecker/DeliveryModeChecker';
import { ProductChangesSheet } from './ProductChangesSheet/ProductChangesSheet';

/** What keeps an eye on the cart on every screen of an app with an online shop. */
export const CartWatchers = () =>
  isShopActive(useApp().configuration) && (
    <>
      <ProductChangesSheet />
      <DeliveryModeChecker />
    </>
  );
