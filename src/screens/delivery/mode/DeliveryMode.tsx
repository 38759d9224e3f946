/*
 * Puts together the delivery mode modal: the store list, with the choice of type and address as
 * its header, above a save button. The providers wrap an inner component, which shares the pending
 * selection with the header and the list through context.
 */
import { Button } from '@/components/Button/Button';
import { ModalScreen } from '@/components/ModalScreen/ModalScreen';
import { LocationProvider } from '@/state/location/LocationProvider';
import { readingColumn } from '@/theme';
import { DeliveryModeProvider, useDeliveryMode } from './DeliveryModeProvider';
import { ModeChoices } from './ModeChoices';
import { StoresList } from './StoresList';
import { useAccent } from './useAccent';
import { useSaveDeliveryMode } from './useSaveDeliveryMode';

/** Lets the shopper choose delivery or pickup, an address and a store. */
export const DeliveryMode = () => (
  <LocationProvider>
    <DeliveryModeProvider>
      <DeliveryModeScreen />
    </DeliveryModeProvider>
  </LocationProvider>
);

/**
 * Separate from `DeliveryMode` because `useDeliveryMode` has to run below its provider. Save stays
 * disabled without a chosen store, for instance while stores load.
 */
function DeliveryModeScreen() {
  const { chosenStore } = useDeliveryMode();
  const { variant } = useAccent();
  const save = useSaveDeliveryMode();
  return (
    <ModalScreen>
      <StoresList header={<ModeChoices />} />
      <Button variant={variant} {...readingColumn} mt="t2" disabled={!chosenStore} onPress={save}>
        component.button.save
      </Button>
    </ModalScreen>
  );
}
