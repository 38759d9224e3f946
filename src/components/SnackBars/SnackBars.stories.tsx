/*
 * Offers a button that shows a snack bar, with one story for each kind of message.
 */
import { Button } from '@/components/Button/Button';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { SnackBarKind } from '@/hooks/snackBarList';

/**
 * A component of its own, since a hook can't be called from a story's args. It renders just the
 * button: the message appears where `SnackBars` is mounted.
 */
function SnackBarButton({ message, kind }: { message: string; kind: SnackBarKind }) {
  const { showSnackbar } = useSnackBar();
  return <Button onPress={() => showSnackbar(message, kind)}>Mostrar</Button>;
}

export default {
  title: 'SnackBars',
  component: SnackBarButton,
  args: { message: 'Produto adicionado', kind: 'success' },
};

export const Success = {};
export const Warning = { args: { message: 'Confira o endereço', kind: 'warning' } };
export const Danger = { args: { message: 'Não foi possível salvar. Tente novamente.', kind: 'danger' } };
export const Info = { args: { message: 'Sua loja mudou', kind: 'info' } };
