import { OneFieldSheet } from '@/components/OneFieldSheet/OneFieldSheet';
import { remarkSchema } from './remarkSchema';

interface RemarkSheetProps {
  isOpen: boolean;
  onClose: () => void;
  previousRemark?: string;
  /** The text itself, not a translation key. */
  placeholder?: string;
  /** Called with an empty string if there's no remark. */
  onSave: (remark: string) => void;
}

/** Lets the shopper write a remark to the store, about a product or an order. */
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
