import { Layer } from '@/components/Layer/Layer';
import { translate } from '@/translations';
import { ErrorPage } from './ErrorPage';

/** A full page for when nothing else can be shown, with a way out. */
export function ErrorModal({ show, onClose }: { show: boolean; onClose: () => void }) {
  if (!show) return null;
  return (
    <Layer onBack={onClose} label={translate('error.message')}>
      <ErrorPage onPress={onClose} />
    </Layer>
  );
}
