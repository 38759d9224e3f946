import { LocationProvider } from '@/state/location/LocationProvider';
import { SelectStoreProvider } from './SelectStoreProvider';
import { SelectStoreStack } from './SelectStoreStack';

/** Where the shopper chooses the retailer's brand and the store in which to use the club. */
export const SelectStore = () => (
  <LocationProvider>
    <SelectStoreProvider>
      <SelectStoreStack />
    </SelectStoreProvider>
  </LocationProvider>
);
