/*
 * Puts a button before StoreBottomSheet to open it, since whether it's open is up to its parent.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import { StoreBottomSheet } from './StoreBottomSheet';

/**
 * `object` covers both a store and a unit, so that one action can log either.
 */
function StoreBottomSheetStory(props: { isClub: boolean; onChange: (record: object) => void }) {
  // Closed at first, which also holds back the sheet's queries until the button is pressed.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>screen.cart.select_store</Button>
      <StoreBottomSheet {...props} isOpen={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

export default {
  title: 'StoreBottomSheet',
  component: StoreBottomSheetStory,
  args: { isClub: false },
  argTypes: { onChange: { action: 'chose' } },
};

export const PickupStores = {};
export const ClubUnits = { args: { isClub: true } };
