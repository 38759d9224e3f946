import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getCurrentPositionAsync } from 'expo-location';
import { cacheAccess } from '@/client/cache';
import { ADDRESS_QUERY } from '@/client/local/documents';
import type { LocalAddress } from '@/client/local/LocalState';
import type { Point } from '@/utils/distanceInMetres';
import { ids, peopleState } from '../../sandbox/data/people';
import { type } from './interactions';

const getPosition = jest.mocked(getCurrentPositionAsync);
afterEach(() => void getPosition.mockImplementation(() => new Promise(() => {})));

/** Sets the device's position for the rest of the test. */
export const mockPosition = (coords: Point) => void getPosition.mockResolvedValue({ coords } as never);

export const currentAddress = () => cacheAccess.readQuery(ADDRESS_QUERY)?.address;

/** Ana's two addresses, in the form in which a login saves one on the device. */
export const [homeAddress, workAddress] = peopleState()
  .people.find(({ id }) => id === ids.ana)!
  .addresses.map((address) => ({ ...address, __typename: 'ConsumerAddress' })) as [LocalAddress, LocalAddress];

/** Fills in the address form. The street comes from the postal code, which must be one that the sandbox knows. */
export async function typeAddress(postalCode: string, number: string) {
  await type('CEP', postalCode);
  await waitFor(() => expect(screen.getByTestId('Rua ou avenida')).toHaveDisplayValue(/./));
  await type('Número', number);
}

export const movePinTo = async (point: Point) =>
  fireEvent(await screen.findByTestId('pinMap'), 'regionChangeComplete', point);
