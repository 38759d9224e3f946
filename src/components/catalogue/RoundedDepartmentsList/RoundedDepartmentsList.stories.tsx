/*
 * Shows the departments list as a story. The list reads its store from the consumer context, so a
 * decorator supplies a value whose only field is favoriteStore.
 */
import { ConsumerContext, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import { RoundedDepartmentsList } from './RoundedDepartmentsList';

const favoriteStore = { id: '101' };

export default {
  title: 'RoundedDepartmentsList',
  component: RoundedDepartmentsList,
  decorators: [
    (Story: () => React.ReactNode) => (
      <ConsumerContext value={{ favoriteStore } as ConsumerContextValue}>
        <Story />
      </ConsumerContext>
    ),
  ],
  parameters: { layout: 'wide' },
};

export const Basic = {};
