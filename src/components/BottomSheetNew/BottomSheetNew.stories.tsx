/*
 * Storybook stories for the sheet that fits its content, each opened by a button. `Opener` holds
 * the `open` state that the sheet leaves to its parent, and `WithField` builds on it to show a
 * field that gets the focus.
 */
import { useRef, useState } from 'react';
import { Button } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { BottomSheetNew, Input, List, type BottomSheetNewProps } from './BottomSheetNew';

/**
 * `open` in the props has no effect, because the state is passed after the spread.
 */
function Opener({ onClose, ...props }: BottomSheetNewProps) {
  const [open, setOpen] = useState(false);
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  return (
    <>
      <Button onPress={() => setOpen(true)}>Abrir</Button>
      <BottomSheetNew {...props} open={open} onClose={close} />
    </>
  );
}

function WithField(props: BottomSheetNewProps) {
  // Shared by the input and the sheet, which focuses it once opened. Passing it also stops the
  // sheet from hiding the keyboard.
  const field = useRef<{ focus: () => void }>(null);
  return (
    <Opener {...props} autoFocusInputRef={field}>
      <Input
        ref={field as never}
        accessibilityLabel="Nome"
        placeholder="Nome"
        style={{ borderWidth: 1, padding: 12 }}
      />
    </Opener>
  );
}

const stores = Array.from({ length: 60 }, (_, index) => `Loja ${index + 1}`);
const renderStore = ({ item }: { item: string }) => (
  <Text raw my="t2">
    {item}
  </Text>
);

export default {
  title: 'BottomSheetNew',
  component: Opener,
  args: { title: 'Escolha a loja', isClosable: true, children: <Text raw>Tão alta quanto o conteúdo.</Text> },
  argTypes: { onClose: { action: 'closed the sheet' } },
  parameters: { controls: { exclude: ['children'] } },
};

export const Basic = {};
/**
 * The decorator ignores the story it wraps, so the default `args` don't arrive and the title is
 * given here.
 */
export const Field = { decorators: [() => <WithField open={false} isClosable title="Nova lista de compras" />] };
export const LongList = { args: { children: <List data={stores} renderItem={renderStore} /> } };
