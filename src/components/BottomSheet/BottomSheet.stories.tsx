/*
 * Shows sheets in two ways: opened by a button with local state, and through the shared sheet that
 * `useBottomSheet` offers. The stories vary the height, the scrolling and the kind of content.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { useBottomSheet } from './useBottomSheet';

function Opener({ onClose, ...props }: BottomSheetProps) {
  const [open, setOpen] = useState(false);
  // Both steps are needed: the state closes the sheet, and the handler from the story's args logs
  // that it closed.
  const close = () => {
    setOpen(false);
    onClose();
  };
  return (
    <>
      <Button onPress={() => setOpen(true)}>Abrir</Button>
      <BottomSheet {...props} open={open} onClose={close} />
    </>
  );
}

const Content = () => <Text raw>Qualquer tela pode abrir esta folha.</Text>;
/**
 * Keeps the confirmation's action pending for 1.5 seconds, so that the loading state of its button
 * can be seen.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));

function Shared() {
  const { showBottomSheet, showBottomSheetAction } = useBottomSheet();
  const confirmation = { title: 'Remover este endereço?', buttonTitle: 'component.button.delete', action: wait };
  return (
    <>
      <Button mb="t2" onPress={() => showBottomSheet({ title: 'Folha comum', content: Content })}>
        Abrir folha comum
      </Button>
      <Button onPress={() => showBottomSheetAction(confirmation)}>Perguntar antes</Button>
    </>
  );
}

export default {
  title: 'BottomSheet',
  component: Opener,
  args: { title: 'Dados do cartão', children: <Text raw>Conteúdo</Text> },
  argTypes: { onClose: { action: 'closed the sheet' } },
  parameters: { controls: { exclude: ['children'] } },
};

export const TwoHeights = {};
export const Long = {
  args: { scrollable: true, description: 'Uma introdução', children: <Text raw>{'Uma linha\n'.repeat(60)}</Text> },
};
/**
 * The decorator ignores the story it is given, so `Shared` is drawn in place of `Opener`.
 */
export const SharedSheet = { decorators: [() => <Shared />] };
