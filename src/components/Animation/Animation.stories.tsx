/*
 * Lets a button call the static `show`, while the `Animation` mounted beside it draws the overlay
 * from the state they share.
 */
import { Button } from '@/components/Button/Button';
import { Animation } from './Animation';

function Overlay({ type }: { type: string }) {
  return (
    <>
      <Button onPress={() => Animation.show(type)}>Mostrar</Button>
      <Animation />
    </>
  );
}

export default { title: 'Animation', component: Overlay, args: { type: 'loading' } };

export const Loading = {};
export const Success = { args: { type: 'success' } };
export const Failure = { args: { type: 'error' } };
