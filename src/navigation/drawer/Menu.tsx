/*
 * Joins the drawer's panel to the logout sheet. Whether the drawer is open is decided by the
 * parent, from the navigation state, while the sheet's two flags live here.
 */
import { useState } from 'react';
import { useCloseWithRoute } from '@/hooks/useCloseWithRoute';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { CustomDrawer } from './CustomDrawer';
import type { Target } from './drawerEntries';
import { LogoutBottomSheet } from './LogoutBottomSheet';
import { SidePanel } from './SidePanel';

export interface MenuProps {
  isOpen: boolean;
  onClose: () => void;
  onOpen: (target: Target) => void;
}

/** The drawer, and the sheet that asks for confirmation before a logout. */
export function Menu({ isOpen, onClose, onOpen }: MenuProps) {
  const { handleLogout } = useConsumer();
  const [isConfirming, setIsConfirming] = useState(false);
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  // The condition holds while either the drawer or the sheet is open. The callback closes both, so
  // it needn't know which one it was.
  useCloseWithRoute(isOpen || isConfirming, () => {
    onClose();
    setIsConfirming(false);
  });

  // The drawer closes as the sheet opens. The parent keeps this component mounted after that, or
  // the flag would be lost.
  const openConfirmation = () => {
    onClose();
    setIsConfirming(true);
  };
  const logout = async () => {
    setIsLoggingOut(true);
    try {
      await handleLogout();
    } catch (error) {
      console.error('Erro no logout', error);
    }
    // Reached after a failure too, so that the sheet never stays stuck on its spinner.
    setIsConfirming(false);
    setIsLoggingOut(false);
  };

  return (
    <>
      <SidePanel open={isOpen} onClose={onClose} label={translate('component.menu.more')}>
        <CustomDrawer onOpen={onOpen} onLogout={openConfirmation} />
      </SidePanel>
      <LogoutBottomSheet
        open={isConfirming}
        isLoading={isLoggingOut}
        onCancel={() => setIsConfirming(false)}
        onConfirm={logout}
      />
    </>
  );
}
