import { useState } from 'react';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { tagSizes, type TagSize } from '@/components/offers/Offer/TagCircle';
import { useCardAccent } from '@/components/offers/Offer/useCardAccent';
import { Touchable } from '@/components/Touchable/Touchable';
import { AddToListCircle } from '@/resources/images/drawings/AddToListCircle';
import { useApp } from '@/state/app/AppContext';
import { isShopActive } from '@/state/app/appType';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

// Only apps without an online shop need it and its form.
const ClubShoppingListBottomSheet = lazyComponent(() =>
  import('./ClubShoppingListBottomSheet').then(({ ClubShoppingListBottomSheet }) => ClubShoppingListBottomSheet),
);

/** Adds an offer's product to club lists. Renders nothing in apps with an online shop, which has lists of its own. */
export function AddToListButton({ itemName, size = 'sm' }: { itemName: string; size?: TagSize }) {
  const hasShop = isShopActive(useApp().configuration);
  const accent = useCardAccent();
  const { isLoggedIn } = useConsumer();
  const [isOpen, setIsOpen] = useState(false);
  const open = useLoggedinAction(() => setIsOpen(true), true);
  // If the session ends while the sheet is open, it mustn't open for the next shopper.
  if (isOpen && isLoggedIn === false) setIsOpen(false);
  if (hasShop) return null;

  const iconSize = size === 'sm' ? 24 : 40;
  const { circle, offset } = tagSizes[size];
  return (
    <>
      <Touchable
        testID="addToClubList"
        accessibilityLabel={translate('accessibility.component.offer.add_to_list')}
        position="absolute"
        // Below the heart button in the corner.
        top={offset + circle + 12}
        right={offset + (circle - iconSize) / 2}
        zIndex={100}
        borderRadius={iconSize}
        bg="backgroundDefault"
        hitSlop={(44 - iconSize) / 2}
        onPress={open}
      >
        <AddToListCircle width={iconSize} height={iconSize} stroke={accent} />
      </Touchable>
      {isLoggedIn && (
        <ClubShoppingListBottomSheet isOpen={isOpen} onClose={() => setIsOpen(false)} productName={itemName} />
      )}
    </>
  );
}
