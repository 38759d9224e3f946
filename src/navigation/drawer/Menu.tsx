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

/** The drawer, and the question before a logout. */
export function Menu({ isOpen, onClose, onOpen }: MenuProps) {
  const { handleLogout } = useConsumer();
  const [isAsking, setIsAsking] = useState(false);
  const [isLoggingOut, setIsLoggingOut] = useState(false);

  useCloseWithRoute(isOpen || isAsking, () => {
    onClose();
    setIsAsking(false);
  });

  const ask = () => {
    onClose();
    setIsAsking(true);
  };
  const logout = async () => {
    setIsLoggingOut(true);
    try {
      await handleLogout();
    } catch (error) {
      console.error('Erro no logout', error);
    }
    setIsAsking(false);
    setIsLoggingOut(false);
  };

  return (
    <>
      <SidePanel open={isOpen} onClose={onClose} label={translate('component.menu.more')}>
        <CustomDrawer onOpen={onOpen} onLogout={ask} />
      </SidePanel>
      <LogoutBottomSheet
        open={isAsking}
        isLoading={isLoggingOut}
        onCancel={() => setIsAsking(false)}
        onConfirm={logout}
      />
    </>
  );
}
