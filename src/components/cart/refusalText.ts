import { serverMessage } from '@/client/errors';
import { translate } from '@/translations';

/** What to tell of a mutation that didn't succeed: the words of its error, else its answer's `message`. */
export const refusalText = (error: unknown, message?: string | null) =>
  serverMessage(error) || message || translate('errors.unexpected');
