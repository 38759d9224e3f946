import { ErrorModal } from './ErrorModal';

export default {
  title: 'ErrorModal',
  component: ErrorModal,
  args: { show: false },
  argTypes: { onClose: { action: 'tried again' } },
};

export const Basic = {};
