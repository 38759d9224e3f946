import { useIsFocused } from '@react-navigation/native';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { PopUpProvider, usePopUp } from './PopUpProvider';

const PopUp = deferredPart(() => import('./PopUp').then(({ PopUp }) => PopUp));

export const PopUpComponent = () => (
  <PopUpProvider>
    <DuePopUp />
  </PopUpProvider>
);

/** Over the home only. The picture's code is fetched when there is one to show. */
function DuePopUp() {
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
