import { useIsFocused } from '@react-navigation/native';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useToday } from '@/hooks/useToday';
import { PopUpProvider, usePopUp } from './PopUpProvider';

const PopUp = lazyComponent(() => import('./PopUp').then(({ PopUp }) => PopUp));

/** Starts afresh on a new day: phones keep the home mounted for days, and the store may have a new pop-up. */
export const PopUpComponent = () => (
  <PopUpProvider key={useToday()}>
    <CurrentPopUp />
  </PopUpProvider>
);

/** Shows only while the home is focused. Its code is loaded once there's a picture to show. */
function CurrentPopUp() {
  const { currentPopUpOpen, setCurrentPopUpOpen, handleClose, handlePopUpPress } = usePopUp();
  const isFocused = useIsFocused();
  if (!currentPopUpOpen?.image || !isFocused) return null;
  return (
    <PopUp
      image={currentPopUpOpen.image}
      onPress={handlePopUpPress}
      onClose={handleClose}
      onError={() => setCurrentPopUpOpen(undefined)}
    />
  );
}
