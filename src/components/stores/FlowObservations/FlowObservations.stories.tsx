/*
 * Shows FlowObservations inside a stubbed consumer context whose store has one note, so no account
 * or back end is needed.
 */
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { FlowObservations } from './FlowObservations';

const favoriteStore = { customCartObservation: 'Entregamos em até **duas horas** no centro.' };

export default {
  title: 'FlowObservations',
  component: FlowObservations,
  args: { screenObservation: 'customCartObservation', defaultObservation: 'screen.cart.footer_note' },
  decorators: [
    (Story: () => React.ReactNode) => (
      <ConsumerContext value={{ favoriteStore } as ConsumerContextValue}>
        <Story />
      </ConsumerContext>
    ),
  ],
};

export const Basic = {};
/**
 * The explicit undefined overrides the default argument, which leaves the store's note alone.
 */
export const StoreNoteOnly = { args: { defaultObservation: undefined } };
