import { OneFieldSheet } from '@/components/OneFieldSheet/OneFieldSheet';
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
export const RemarkSheet = ({ previousRemark = '', placeholder, onSave, ...sheet }: RemarkSheetProps) => (
  <OneFieldSheet
    {...sheet}
    value={previousRemark}
    schema={remarkSchema}
    mode="onSubmit"
    title={previousRemark ? 'screen.cart.edit_remark' : 'screen.cart.add_remark'}
    buttonLabel="component.button.save"
    buttonTestID="save_remark"
    input={{
      testID: 'remarkInput',
      placeholder,
      multiline: true,
      height: 70,
      submitBehavior: 'blurAndSubmit',
      maxLength: 200,
      characterCount: true,
    }}
    onSave={(remark) => onSave(remark.trim())}
  />
);
