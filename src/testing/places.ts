import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getCurrentPositionAsync } from 'expo-location';
import { cacheAccess } from '@/client/cache';
import { ADDRESS_QUERY } from '@/client/local/documents';
import type { LocalAddress } from '@/client/local/LocalState';
import type { Point } from '@/utils/distanceInMetres';
import { ids, peopleState } from '../../sandbox/data/people';

const reading = jest.mocked(getCurrentPositionAsync);
afterEach(() => void reading.mockImplementation(() => new Promise(() => {})));

/** Sets the device's position for the rest of the test. */
export const mockPosition = (coords: Point) => void reading.mockResolvedValue({ coords } as never);

export const currentAddress = () => cacheAccess.readQuery(ADDRESS_QUERY)?.address;

/** Ana's two addresses, in the form in which a login saves one on the device. */
export const [home, work] = peopleState()
  .people.find(({ id }) => id === ids.ana)!
  .addresses.map((address) => ({ ...address, __typename: 'ConsumerAddress' })) as [LocalAddress, LocalAddress];

export const type = async (field: string, text: string) => fireEvent.changeText(await screen.findByTestId(field), text);

/** Fills the address form for a postal code that the service knows. */
export async function typeAddress(postalCode: string, number: string) {
  await type('CEP', postalCode);
  await waitFor(() => expect(screen.getByTestId('Rua ou avenida')).toHaveDisplayValue(/./));
  await type('Número', number);
}

export const movePinTo = async (point: Point) =>
  fireEvent(await screen.findByTestId('pinMap'), 'regionChangeComplete', point);

/** Doesn't wait for what the press starts. */
export async function tap(button: { props: Record<string, any> }, times = 1) {
  const click = { nativeEvent: {}, currentTarget: 1, target: 1 };
  await act(async () => {
    for (let press = 0; press < times; press++) button.props.onClick(click);
  });
}

export const pressWithoutWaiting = async (name: string | RegExp, times?: number) =>
  tap(await screen.findByRole('button', { name, disabled: false }), times);

/** Presses twice without a render in between. */
export const pressTwice = (name: string | RegExp) => pressWithoutWaiting(name, 2);
