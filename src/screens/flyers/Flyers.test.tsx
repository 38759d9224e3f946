import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goBack, goTo, press, renderScreen, sandbox, sent, shownRoute, stackedRoutes } from '@/testing/app';

const week = { id: 'flyer-week', name: 'Ofertas da semana' };

test('the arrows go round, and the page stays inside a flyer that turns out shorter', async () => {
  await renderScreen('flyer_screen');
  await screen.findByRole('button', { name: week.name });
  sandbox.plan({ operation: 'CurrentFlyer', outcome: 'delay', ms: 1500 });
  sandbox.do({ action: 'publishFlyer', id: week.id, pages: 2 });
  await press(week.name);
  await press('Página anterior');
  expect(screen.getByLabelText('Página 4 de 4')).toBeVisible();
  await screen.findByLabelText('Página 2 de 2');
  await press('Próxima página');
  expect(screen.getByLabelText('Página 1 de 2')).toBeVisible();
});

test('a flyer newer than the cached list opens; one that is over gives way to the grid', async () => {
  await renderScreen('flyer_screen');
  await screen.findByRole('button', { name: week.name });
  sandbox.do({ action: 'publishFlyer', id: 'newer', pages: 1 });
  await goTo('flyer_details', { id: 'newer' });
  await screen.findByLabelText(/^Página 1 de/);
  expect(shownRoute()?.name).toBe('flyer_details');

  await goBack();
  await goTo('flyer_details', { id: 'over' });
  await waitFor(() => expect(stackedRoutes()).not.toContain('flyer_details'));
  expect(shownRoute()?.name).toBe('flyer_screen');
});

test('a viewer that failed can try again', async () => {
  sandbox.plan({ operation: 'CurrentFlyer', outcome: 'error' });
  await renderScreen('flyer_details', { params: { id: week.id } });
  await fireEvent.press(await screen.findByTestId('tryAgain'));
  await screen.findByLabelText(/^Página 1 de/);
  expect(sent('CurrentFlyer')).toHaveLength(2);
});
