/*
 * Renders FlowObservations with the store's note and the default one present or missing, and
 * compares the texts in their order.
 */
import { render, screen } from '@testing-library/react-native';
import { ConsumerContext } from '@/state/consumer/ConsumerContext';
import { FlowObservations } from './FlowObservations';

test.each([
  ['Só até as 18h', 'component.button.cancel', ['Só até as 18h', 'Cancelar']],
  ['', 'component.button.cancel', ['Cancelar']],
  ['Só até as 18h', undefined, ['Só até as 18h']],
  [null, undefined, []],
])('with the store’s note %j and the default one %j it shows %j', async (customCartObservation, defaultKey, texts) => {
  await render(
    <ConsumerContext value={{ favoriteStore: { customCartObservation } } as never}>
      <FlowObservations screenObservation="customCartObservation" defaultObservation={defaultKey} />
    </ConsumerContext>,
  );
  // Matches every text that isn't empty, so a surplus note fails as well.
  expect(screen.queryAllByText(/./).map(({ children }) => children[0])).toEqual(texts);
  // Without notes the box itself has to be gone too.
  expect(screen.toJSON() === null).toBe(!texts.length);
});
