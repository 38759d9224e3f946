/*
 * Collects a star grade and an optional comment for an order and sends them. The grade lives in
 * state because the send button depends on it, while the comment stays in the form and is read
 * only on sending. The order itself is needed just for the summary and to unlock the button, so
 * the shopper can start before it loads.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { useKeyboardVisibility } from '@/hooks/useKeyboardVisibility';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { device } from '@/platform/device';
import { FormScrollView, keyboard } from '@/platform/keyboard';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import type { Order } from '../order';
import { StarRating } from '../StarRating';
import { OrderInfo } from './OrderInfo';
import { useSendReview } from './useSendReview';

/** The space above the keyboard for the rest of the comment field and the buttons below it. */
const KEYBOARD_GAP = device.os === 'ios' ? 260 : 180;
/**
 * `flexGrow` lets short content fill the scroll view, which gives the button row's auto top margin
 * the space to push the row to the bottom.
 */
const content = {
  flexGrow: 1,
  gap: 24,
  paddingVertical: 24,
  ...readingColumn,
} as const;

interface ReviewFormProps {
  id: string;
  /** Undefined while it loads. */
  order?: Order | null;
  /**
   * True adds a button that replaces the review with the order's details.
   */
  openByHome: boolean;
}

/**
 * While the keyboard is visible, the button row's top margin drops from auto to zero, so the
 * buttons stay close below the comment field.
 */
export function ReviewForm({ id, order, openByHome }: ReviewFormProps) {
  const { replace } = useNavigator();
  const { visible: isTyping } = useKeyboardVisibility();
  // Zero means that no star is chosen yet and keeps the send button disabled; a grade of 1 enables
  // it once the order is there.
  const [grade, setGrade] = useState(0);
  const { control, getValues } = useForm({ defaultValues: { reviewComment: '' } });
  const sendReview = useSendReview(id);
  // Reads the comment at the time of the press. One made only of spaces is trimmed to an empty
  // string and still sent, since only the grade is required.
  const [submit, isSending] = useSingleRun(() => sendReview(grade, getValues('reviewComment').trim()));

  return (
    <FormScrollView keyboardGap={KEYBOARD_GAP} keyboardShouldPersistTaps="handled" contentContainerStyle={content}>
      <Container alignItems="center" gap="t2">
        <Text role="heading" fontSize="2xl" fontWeight="600" i18nProps={{ orderId: id }}>
          screen.order_review.order_id
        </Text>
        <Text fontSize="lg" fontWeight="500" color="gray.600" textAlign="center">
          screen.order_review.review_instructions
        </Text>
        <StarRating value={grade} onChangeValue={setGrade} />
      </Container>
      <OrderInfo order={order} />
      <Container gap="t1">
        <Text fontSize="md" fontWeight="500">
          screen.order_review.form.input.label
        </Text>
        <Input
          multiline
          control={control}
          name="reviewComment"
          height={150}
          accessibilityLabel={translate('screen.order_review.form.input.label')}
          placeholder={translate('screen.order_review.form.input.placeholder')}
          ContainerProps={{ mb: 't0' }}
        />
      </Container>
      <Container {...keyboard.keepsFocus} flexDirection="row" gap="t2" mt={isTyping ? 't0' : 't/auto'}>
        {openByHome && (
          <Button
            variant="default"
            px="t0"
            color="gray.800"
            textDecoration="underline"
            onPress={() => replace('order_details', { id })}
          >
            screen.order_review.open_product_details_btn_label
          </Button>
        )}
        <Button ml="t/auto" minWidth={140} loading={!order || isSending} disabled={!order || !grade} onPress={submit}>
          screen.order_review.form.send_btn_label
        </Button>
      </Container>
    </FormScrollView>
  );
}
