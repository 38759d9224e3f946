import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { useForm } from 'react-hook-form';
import { CheckboxBase } from '@/components/CheckboxBase/CheckboxBase';
import { Container } from '@/components/Container/Container';
import { canEditWords } from '@/components/Input/canEditWords';
import { Input, type InputHandle } from '@/components/Input/Input';
import { translate } from '@/translations';

interface NewItemRowProps {
  ref: Ref<{ addAndKeepFocus: () => void }>;
  onAdd: (name: string) => void;
  onBlur: () => void;
}

/** An input row for adding items one after another. */
export function NewItemRow({ ref, onAdd, onBlur }: NewItemRowProps) {
  const { control, getValues, setValue } = useForm({ defaultValues: { name: '' } });
  const input = useRef<InputHandle>(null);
  const placeholder = translate('screen.club_shopping_list_details.new_item_placeholder');

  // Clears the field at once, not with the next render, so that a blur right after the return key finds nothing to add.
  const add = () => {
    const name = getValues('name').toUpperCase();
    if (!name.trim()) return;
    setValue('name', '');
    onAdd(name);
  };
  useImperativeHandle(ref, () => ({
    addAndKeepFocus: () => {
      add();
      input.current?.focus();
    },
  }));
  // When the screen closes, the field unmounts without a blur event.
  const onUnmount = useEffectEvent(add);
  useEffect(() => () => onUnmount(), []);

  return (
    <Container flexDirection="row" alignItems="center" gap="t4">
      <CheckboxBase iconSize={10} />
      <Input
        ref={input}
        control={control}
        name="name"
        testID="inputShoppingListItemName"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        autoFocus
        autoCapitalize="characters"
        autoCorrect={false}
        submitBehavior="submit"
        // React Native for Web only knows this older prop, which `submitBehavior` replaces.
        blurOnSubmit={false}
        onChangeText={(text) => canEditWords() && setValue('name', text.toUpperCase())}
        onSubmitEditing={add}
        onBlur={() => {
          add();
          onBlur();
        }}
        ContainerProps={{ flex: 1, mb: 't0' }}
      />
    </Container>
  );
}
