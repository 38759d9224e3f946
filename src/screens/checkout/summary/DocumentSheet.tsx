/*
 * Lets the shopper type the tax number in a sheet with one field. The provider's state decides
 * when it's open and supplies the current number; the schema has to accept the new one before it
 * goes back through onSaveDocumentNo.
 */
import { object, string } from 'yup';
import { OneFieldSheet } from '@/components/OneFieldSheet/OneFieldSheet';
import { translate } from '@/translations';
import { Validate } from '@/utils/validate';
import { useCartSummary } from './CartSummaryProvider';

/**
 * An empty text passes the second test on purpose: required already reports it, and the shopper
 * would otherwise get the message about an invalid number for a field left blank.
 */
const documentSchema = object({
  value: string()
    .required(translate('screen.checkout.summary.validation.document_required'))
    .test(
      'document',
      translate('screen.checkout.summary.validation.document_invalid'),
      (text) => !text || Validate.cpfOrCnpj(text),
    ),
});

/** Edits the tax number for the receipt. */
export function DocumentSheet() {
  const { sheet, closeSheet, documentNo, onSaveDocumentNo } = useCartSummary();
  return (
    <OneFieldSheet
      isOpen={sheet === 'document'}
      title="screen.checkout.summary.document_sheet_title"
      buttonLabel="screen.checkout.summary.document_save_button"
      buttonTestID="save_document"
      value={documentNo}
      schema={documentSchema}
      input={{
        testID: 'documentInput',
        mask: 'CPF_CNPJ',
        keyboardType: 'number-pad',
        placeholder: translate('screen.checkout.summary.document_placeholder'),
      }}
      onClose={closeSheet}
      onSave={onSaveDocumentNo}
    />
  );
}
