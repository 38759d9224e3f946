import { useIsFocused } from '@react-navigation/native';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { PopUpProvider, usePopUp } from './PopUpProvider';

const PopUp = lazyComponent(() => import('./PopUp').then(({ PopUp }) => PopUp));

export const PopUpComponent = () => (
  <PopUpProvider>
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
