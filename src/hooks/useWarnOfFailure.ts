import { translate } from '@/translations';
import { useSnackBar } from './useSnackBar';

/** For an operation's `onError`, where there's nothing more to say than that it failed. */
export function useWarnOfFailure() {
  const { showSnackbar } = useSnackBar();
  return () => showSnackbar(translate('errors.unexpected'), 'warning');
}
