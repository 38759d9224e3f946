/*
 * Runs the document step: the typed text goes through the schema, and only a valid number is
 * passed on to `useAccountCheck`. A taken number is kept in state and handed back to the schema as
 * context, so it appears as an ordinary error of the field. A blocked one is reported in a
 * snackbar instead.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useAccountCheck } from '@/components/consumer/useAccountCheck';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { masks } from '@/utils/masks';
import { createSchema } from './schemas';

/** Validates the tax number of shoppers who started with an e-mail address, and checks that no account has it yet. */
export function useDocumentForm() {
  const disableLegalEntity = useApp().configuration?.disable_register_with_cnpj === true;
  const { showSnackbar } = useSnackBar();
  const schema = createSchema(disableLegalEntity);
  const [takenDocument, setTakenDocument] = useState<string>();
  const { control, trigger } = useForm({
    mode: 'all',
    defaultValues: { document: '' },
    resolver: yupResolver(schema),
    context: { takenDocument },
  });
  const document = useWatch({ control, name: 'document' });

  // Undefined while the text is invalid. The context is left out on purpose of this call's
  // arguments, so a number that was found to be taken still counts as valid here and remains the
  // one being checked.
  const digits = schema.isValidSync({ document }) ? masks.onlyNumbers(document) : undefined;
  const check = useAccountCheck(digits, {
    onStatus(status) {
      if (status === 'taken') setTakenDocument(document);
      if (status === 'blocked') {
        showSnackbar(translate('screen.auth.confirm_token_form.validation.register_blocked_user'), 'warning');
      }
    },
  });
  // A new context doesn't make the form validate by itself. This runs after the render that passed
  // the taken number to the form, so the error shows without another keystroke.
  useEffect(() => {
    if (takenDocument) void trigger();
  }, [takenDocument, trigger]);

  return { control, document, disableLegalEntity, ...check };
}
