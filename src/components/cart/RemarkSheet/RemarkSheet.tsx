import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Input, type FieldReference } from '@/components/Input/Input';
import { translate } from '@/translations';
import { remarkSchema } from './remarkSchema';

interface RemarkSheetProps {
  isOpen: boolean;
  onClose: () => void;
  previousRemark?: string;
  /** Ready words, no key. */
  placeholder?: string;
  /** Gets an empty text for no remark. */
  onSave: (remark: string) => void;
}

/** A free word to the store about a product or an order. */
export function RemarkSheet({ isOpen, onClose, previousRemark = '', placeholder, onSave }: RemarkSheetProps) {
  const field = useRef<FieldReference>(null);
  const { control, reset, handleSubmit } = useForm({
    defaultValues: { value: '' },
    mode: 'onSubmit',
    resolver: yupResolver(remarkSchema),
  });

  useEffect(() => {
    if (isOpen) reset({ value: previousRemark });
  }, [isOpen, previousRemark, reset]);

  const title = previousRemark ? 'screen.cart.edit_remark' : 'screen.cart.add_remark';
  const save = handleSubmit(({ value }) => {
    onSave(value?.trim() ?? '');
    onClose();
  });

  return (
    <BottomSheetNew open={isOpen} onClose={onClose} title={title} autoFocusInputRef={field}>
      <Input
        ref={field}
        bottomSheet
        name="value"
        control={control}
        placeholder={placeholder}
        accessibilityLabel={translate(title)}
        testID="remarkInput"
        multiline
        height={70}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        maxLength={200}
        characterCount
      />
      <Button testID="save_remark" onPress={() => void save()}>
        component.button.save
      </Button>
    </BottomSheetNew>
  );
}
