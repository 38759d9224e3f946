/*
 * Opens the error modal from a button. Closing it hides it and logs the action, so that it can be
 * opened again without reloading the story.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import { ErrorModal } from './ErrorModal';

function Failure({ onClose }: { onClose: () => void }) {
  const [show, setShow] = useState(false);
  const close = () => {
    setShow(false);
    onClose();
  };
  return (
    <>
      <Button onPress={() => setShow(true)}>Mostrar</Button>
      <ErrorModal show={show} onClose={close} />
    </>
  );
}

export default {
  title: 'ErrorModal',
  component: Failure,
  argTypes: { onClose: { action: 'tried again' } },
};

export const Basic = {};
