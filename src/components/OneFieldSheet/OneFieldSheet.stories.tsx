/*
 * Puts the sheet behind a button that opens it. The wrapper plays the parent's part: it holds the
 * saved text and the open state, both of which the sheet takes as props.
 */
import { useState, type ComponentProps } from 'react';
import { object, string } from 'yup';
import { Button } from '@/components/Button/Button';
import { OneFieldSheet } from './OneFieldSheet';

function OneFieldSheetStory({ value: initialValue, onSave, ...props }: ComponentProps<typeof OneFieldSheet>) {
  // The story's `value` counts for the first render only; after that, saving is what changes the
  // text.
  const [value, setValue] = useState(initialValue);
  const [isOpen, setIsOpen] = useState(false);
  const save = (next: string) => {
    setValue(next);
    // Passes the text on, so that the save also shows up among Storybook's actions.
    onSave(next);
  };
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>{props.title}</Button>
      <OneFieldSheet {...props} value={value} isOpen={isOpen} onClose={() => setIsOpen(false)} onSave={save} />
    </>
  );
}

export default {
  title: 'OneFieldSheet',
  component: OneFieldSheetStory,
  args: {
    value: 'Ana Souza',
    title: 'screen.checkout.schedule_date.edit_receiver_name',
    buttonLabel: 'component.button.save',
    schema: object({ value: string().required('Quem recebe?') }),
    input: { placeholder: 'Nome completo' },
  },
  argTypes: { onSave: { action: 'saved' } },
  parameters: { controls: { exclude: ['schema', 'input'] } },
};

export const Basic = {};
/**
 * Starts empty, which the schema's `required` rejects until something is entered.
 */
export const LongText = {
  args: { value: '', input: { multiline: true, height: 70, maxLength: 200, characterCount: true } },
};
