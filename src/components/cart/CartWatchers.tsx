import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { DeliveryModeChecker } from './DeliveryModeChecker/DeliveryModeChecker';
import { ProductChangesSheet } from './ProductChangesSheet/ProductChangesSheet';

/** The components that watch the cart on every screen, if the app has an online shop. */
export const CartWatchers = ({ isShopping }: { isShopping: boolean }) =>
  isShopActive(useApp().configuration) && (
    <>
      <ProductChangesSheet isWaiting={!isShopping} />
      <DeliveryModeChecker />
    </>
  );
