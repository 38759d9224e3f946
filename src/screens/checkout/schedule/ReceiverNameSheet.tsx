/*
 * Configures the shared one-field sheet for entering or editing the receiver's name.
 */
import { object, string } from 'yup';
import { OneFieldSheet } from '@/components/OneFieldSheet/OneFieldSheet';
import { translate } from '@/translations';

/**
 * Translated once, when the module loads.
 */
const blank = translate('errors.no_white_space');
/**
 * `required` refuses an empty string but accepts one of spaces, so `\S` demands at least one
 * visible character. A name of 50 characters passes, one of 51 doesn't.
 */
const receiverNameSchema = object({
  value: string().required(blank).max(50, translate('errors.max_characters')).matches(/\S/, blank),
});

interface ReceiverNameSheetProps {
  isOpen: boolean;
  name: string;
  onClose: () => void;
  onSave: (name: string) => void;
}

export const ReceiverNameSheet = ({ name, ...sheet }: ReceiverNameSheetProps) => (
  <OneFieldSheet
    {...sheet}
    value={name}
    schema={receiverNameSchema}
    title={
      name ? 'screen.checkout.schedule_date.edit_receiver_name' : 'screen.checkout.schedule_date.add_receiver_name'
    }
    buttonLabel="screen.checkout.schedule_date.receiver_name_button"
    buttonTestID="save"
    input={{
      testID: 'receiverNameInput',
      placeholder: translate('screen.checkout.schedule_date.receiver_name_placeholder'),
      autoCapitalize: 'words',
    }}
  />
);
