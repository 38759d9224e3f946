import { serverMessage } from '@/client/errors';
import { translate } from '@/translations';
import { useSnackBar } from './useSnackBar';

/** Tells of a failed request, in the back end's own words where it gave some. */
export function useTellFailure() {
  const { showSnackbar } = useSnackBar();
  return (error: unknown) => showSnackbar(serverMessage(error) ?? translate('errors.unexpected'), 'danger');
}
