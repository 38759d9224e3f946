import { Layer } from '@/components/Layer/Layer';
import { translate } from '@/translations';
import { ErrorPage } from './ErrorPage';

/** Covers the app with an error page, for when nothing else can be shown. */
export function ErrorModal({ show, onClose }: { show: boolean; onClose: () => void }) {
  if (!show) return null;
  return (
    <Layer onBack={onClose} label={translate('error.message')}>
      <ErrorPage onPress={onClose} />
    </Layer>
  );
}
