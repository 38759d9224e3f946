import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/Button/Button';
import { press, renderPiece } from '@/testing/app';
import { movePinTo } from '@/testing/places';
import { MapView } from './MapView';

const coords = { lat: -23, lng: -46 };
const north = (metres: number) => ({ latitude: -23 + metres / 111_195, longitude: -46 });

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
  await renderPiece(<Host />);
  return onConfirm;
}

test('a pin at 2000 m is taken; one further away goes back to the geocoded point', async () => {
  const onConfirm = await openMap();
  await movePinTo(north(2001));
  await press('Confirmar endereço');
  expect(onConfirm).not.toHaveBeenCalled();
  await press('Confirmar endereço');
  await movePinTo(north(2000));
  await press('Confirmar endereço');
  expect(onConfirm.mock.calls).toEqual([[coords], [{ lat: north(2000).latitude, lng: -46 }]]);
});

test('the map can be neither turned nor tilted: the point that it tells must lie under the pin', async () => {
  await openMap();
  expect(await screen.findByTestId('pinMap')).toHaveProp('pitchEnabled', false);
  expect(screen.getByTestId('pinMap')).toHaveProp('rotateEnabled', false);
});

test('the map ends above the home indicator: what reaches under it has another middle than the pin’s', async () => {
  const insets = jest.mocked(useSafeAreaInsets);
  const usual = insets.getMockImplementation()!;
  insets.mockReturnValue({ top: 59, bottom: 34, left: 0, right: 0 });
  try {
    await openMap();
    let below = 0;
    for (let around = (await screen.findByTestId('pinMap')).parent; around; around = around.parent) {
      below += Number(StyleSheet.flatten(around.props.style)?.paddingBottom ?? 0);
    }
    expect(below).toBe(34);
  } finally {
    insets.mockImplementation(usual);
  }
});

test('a second opening starts from the geocoded point', async () => {
  const onConfirm = await openMap();
  await movePinTo(north(500));
  await press('Fechar');
  await press('Abrir');
  await press('Confirmar endereço');
  expect(onConfirm.mock.calls).toEqual([[coords]]);
});

test('Android without a key has no map, and the geocoded point can still be confirmed', async () => {
  const onConfirm = await openMap();
  await press('Fechar');
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  try {
    await press('Abrir');
    await screen.findByText('O mapa não está disponível.');
    await press('Confirmar endereço');
    expect(onConfirm.mock.calls).toEqual([[coords]]);
  } finally {
    system.restore();
  }
});
