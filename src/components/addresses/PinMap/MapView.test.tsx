/*
 * Tests the map through its visible controls: the pin is moved, buttons are pressed by their
 * Portuguese labels, and the points passed to `onConfirm` are compared. They cover the distance
 * limit, the alignment of map and pin, reopening, and a platform without a map.
 */
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/Button/Button';
import { press, renderInScreen } from '@/testing/app';
import { movePinTo } from '@/testing/places';
import { MapView } from './MapView';

const coords = { lat: -23, lng: -46 };
/**
 * Moves along the meridian, where a degree has the same length everywhere, so metres convert by
 * one division: 2000 m is about 0.018 degrees.
 */
const north = (metres: number) => ({ latitude: -23 + metres / 111_195, longitude: -46 });

/**
 * Renders an open map and returns the mock that collects confirmed points. Confirming doesn't
 * close the map here, so a test can confirm repeatedly; closing and reopening go through the
 * buttons.
 */
async function openMap() {
  const onConfirm = jest.fn();
  function Host() {
    const [isOpen, setIsOpen] = useState(true);
    return (
      <>
        <Button onPress={() => setIsOpen(true)}>Abrir</Button>
        <MapView coords={coords} isOpen={isOpen} onClose={() => setIsOpen(false)} onConfirm={onConfirm} />
      </>
    );
  }
  await renderInScreen(<Host />);
  return onConfirm;
}

test('a pin at 2000 m is accepted; one further away returns to the geocoded point', async () => {
  const onConfirm = await openMap();
  await movePinTo(north(2001));
  await press('Confirmar endereço');
  expect(onConfirm).not.toHaveBeenCalled();
  // The first press only sent the map back, so this one confirms the geocoded point.
  await press('Confirmar endereço');
  await movePinTo(north(2000));
  await press('Confirmar endereço');
  expect(onConfirm.mock.calls).toEqual([[coords], [{ lat: north(2000).latitude, lng: -46 }]]);
});

test('the map can be neither rotated nor tilted: the point that it reports must be under the pin', async () => {
  await openMap();
  expect(await screen.findByTestId('pinMap')).toHaveProp('pitchEnabled', false);
  expect(screen.getByTestId('pinMap')).toHaveProp('rotateEnabled', false);
});

test('the map ends above the home indicator, so that its centre is under the pin', async () => {
  const insets = jest.mocked(useSafeAreaInsets);
  const original = insets.getMockImplementation()!;
  // Replaces the insets before rendering, and the `finally` below restores them even if the test
  // fails, so that later tests don't inherit them.
  insets.mockReturnValue({ top: 59, bottom: 34, left: 0, right: 0 });
  try {
    await openMap();
    let bottomPadding = 0;
    // Adds up the bottom padding of all ancestors, so the test holds whichever one applies the
    // inset, but fails if it's missing or applied twice.
    for (let ancestor = (await screen.findByTestId('pinMap')).parent; ancestor; ancestor = ancestor.parent) {
      bottomPadding += Number(StyleSheet.flatten(ancestor.props.style)?.paddingBottom ?? 0);
    }
    expect(bottomPadding).toBe(34);
  } finally {
    insets.mockImplementation(original);
  }
});

test('a reopened map starts from the geocoded point', async () => {
  const onConfirm = await openMap();
  // 500 m is within the limit, so a pin kept from before closing would be confirmed as it is and
  // fail the comparison.
  await movePinTo(north(500));
  await press('Fechar');
  await press('Abrir');
  await press('Confirmar endereço');
  expect(onConfirm.mock.calls).toEqual([[coords]]);
});

test('Android has no map without an API key, but the geocoded point can still be confirmed', async () => {
  const onConfirm = await openMap();
  await press('Fechar');
  // The platform changes while the map is closed, so that it's mounted afresh as on Android.
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  try {
    await press('Abrir');
    await screen.findByText('O mapa não está disponível.');
    await press('Confirmar endereço');
    expect(onConfirm.mock.calls).toEqual([[coords]]);
  } finally {
    platform.restore();
  }
});
