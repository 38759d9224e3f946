/*
 * Tests the flyer screens against a sandbox back end that can delay or fail a response and publish
 * flyers. The first tests go through the whole app: opening from the grid, wrapping arrows, expiry
 * and retry. The last group replaces the gallery with a stub, to reach the tap handler and the
 * picture's styles directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { GalleryProps } from 'react-native-zoom-toolkit';
import { currentRoute, goBack, goTo, press, renderScreen, sandbox, sent, stackedRoutes } from '@/testing/app';

const weeklyFlyer = { id: 'flyer-week', name: 'Ofertas da semana' };

test('the arrows wrap around, and the current page stays valid if the flyer turns out to be shorter', async () => {
  await renderScreen('flyer_screen');
  await screen.findByRole('button', { name: weeklyFlyer.name });
  // The delay leaves time to use the cached four pages before the response with two arrives.
  sandbox.plan({ operation: 'CurrentFlyer', outcome: 'delay', ms: 1500 });
  sandbox.do({ action: 'publishFlyer', id: weeklyFlyer.id, pages: 2 });
  await press(weeklyFlyer.name);
  // Back from the first page: (0 - 1 + 4) % 4 = 3, the fourth page.
  await press('Página anterior');
  expect(screen.getByLabelText('Página 4 de 4')).toBeVisible();
  // Index 3 is clamped to 1, the last of two pages; the next press gives (1 + 1) % 2 = 0.
  await screen.findByLabelText('Página 2 de 2');
  await press('Próxima página');
  expect(screen.getByLabelText('Página 1 de 2')).toBeVisible();
});

test('a flyer newer than the cached list opens; the grid replaces one that has expired', async () => {
  await renderScreen('flyer_screen');
  await screen.findByRole('button', { name: weeklyFlyer.name });
  sandbox.do({ action: 'publishFlyer', id: 'newer', pages: 1 });
  await goTo('flyer_details', { id: 'newer' });
  await screen.findByLabelText(/^Página 1 de/);
  expect(currentRoute()?.name).toBe('flyer_details');

  await goBack();
  await goTo('flyer_details', { id: 'over' });
  await waitFor(() => expect(stackedRoutes()).not.toContain('flyer_details'));
  expect(currentRoute()?.name).toBe('flyer_screen');
});

test('a flyer that failed to load can be retried', async () => {
  sandbox.plan({ operation: 'CurrentFlyer', outcome: 'error' });
  await renderScreen('flyer_details', { params: { id: weeklyFlyer.id } });
  await fireEvent.press(await screen.findByTestId('tryAgain'));
  await screen.findByLabelText(/^Página 1 de/);
  // One request failed on opening, the other came from the retry.
  expect(sent('CurrentFlyer')).toHaveLength(2);
});

describe('a page', () => {
  // The page indicator has the same label as the picture; only the picture has a source.
  const picture = () => screen.queryAllByLabelText(/^Página 1 de/).find(({ props }) => props.source);
  let tap = (_: object, _page: number) => {};

  beforeEach(async () => {
    // Renders just the first page and keeps the tap handler, which the test then calls as the
    // gesture layer would.
    const Gallery = ({ data, renderItem, onTap }: GalleryProps<string>) => {
      tap = onTap as typeof tap;
      return renderItem(data[0]!, 0);
    };
    jest.spyOn(jest.requireMock('react-native-zoom-toolkit'), 'Gallery').mockImplementation(Gallery as never);
    await renderScreen('flyer_details', { params: { id: weeklyFlyer.id } });
    await waitFor(() => expect(picture()).toBeDefined());
  });

  test('that failed to load is retried by a tap, although the gesture layer covers its button', async () => {
    await fireEvent(picture()!, 'error', { nativeEvent: { error: 'timeout' } });
    expect(picture()).toBeUndefined();
    await act(async () => tap({}, 0));
    expect(picture()).toBeDefined();
  });

  test('has pixels to spare for the zoom, and still fits its box', () => {
    const { inset, transform } = StyleSheet.flatten(picture()!.parent!.props.style);
    // An inset of -50% on both sides gives 1 + 100 / 100 = 2, and scaling by 0.5 brings it back to
    // 1.
    const enlargement = 1 - (2 * parseFloat(inset)) / 100;
    expect(enlargement).toBeGreaterThan(1);
    expect(enlargement * transform[0].scale).toBe(1);
  });
});
