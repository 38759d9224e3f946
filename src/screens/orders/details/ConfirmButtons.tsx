/*
 * Lays out a refusing and a confirming button side by side, with texts, colour and handlers from
 * the caller.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import type { Color } from '@/theme';
import type { TranslationKey } from '@/translations';

interface ConfirmButtonsProps {
  no: TranslationKey;
  yes: TranslationKey;
  color: Color;
  disabled?: boolean;
  loading: boolean;
  onNo: () => void;
  onYes: () => void;
}

/**
 * `state` holds just `disabled` and `loading`, which go to the confirming button alone; the
 * refusing one can still be pressed while an action runs.
 */
export const ConfirmButtons = ({ no, yes, color, onNo, onYes, ...state }: ConfirmButtonsProps) => (
  <Container flexDirection="row" gap="t2">
    <Button flex={1} variant="cancel" color="black" testID="delete" onPress={onNo}>
      {no}
    </Button>
    <Button
      flex={1}
      bgColor={color}
      color={state.disabled ? 'gray.500' : 'white'}
      testID="edit"
      onPress={onYes}
      {...state}
    >
      {yes}
    </Button>
  </Container>
);
