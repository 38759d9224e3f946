import { Preview } from '@/components/company/Preview/Preview';
import { LocationProvider } from '@/state/location/LocationProvider';
import { useSelectStore } from './SelectStoreContext';
import { SelectStoreProvider } from './SelectStoreProvider';
import { SelectStoreStack } from './SelectStoreStack';

/** Lets the shopper choose the retailer's flag, and the unit in which to use the club. */
export const SelectStore = () => (
  <LocationProvider>
    <SelectStoreProvider>
      <Selection />
    </SelectStoreProvider>
  </LocationProvider>
);

const Selection = () => (
  <Preview flagId={useSelectStore().markedFlagId}>
    <SelectStoreStack />
  </Preview>
);
