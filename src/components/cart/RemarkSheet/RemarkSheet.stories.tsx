/*
 * Keeps the remark and the open state locally, as a parent screen would. A saved text comes back
 * to the sheet as its next `previousRemark`, and the button's label changes from adding to
 * editing.
 */
import { useState, type ComponentProps } from 'react';
import { Button } from '@/components/Button/Button';
import { RemarkSheet } from './RemarkSheet';

function RemarkSheetStory({ previousRemark, ...props }: ComponentProps<typeof RemarkSheet>) {
  const [remark, setRemark] = useState(previousRemark);
  const [isOpen, setIsOpen] = useState(false);
  const save = (next: string) => {
    setRemark(next);
    props.onSave(next);
  };
  // The props after the spread win over the story's args, so opening, closing and saving stay tied
  // to the local state.
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>{remark ? 'screen.cart.edit_remark' : 'screen.cart.add_remark'}</Button>
      <RemarkSheet {...props} isOpen={isOpen} onClose={() => setIsOpen(false)} previousRemark={remark} onSave={save} />
    </>
  );
}

export default {
  title: 'RemarkSheet',
  component: RemarkSheetStory,
  args: { placeholder: 'Ex.: bananas mais verdes' },
  argTypes: { onSave: { action: 'saved' } },
};

export const New = {};
export const Existing = { args: { previousRemark: 'Bananas mais verdes, por favor' } };
