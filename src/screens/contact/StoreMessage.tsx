/*
 * Sends a message to the company, either as a contact request or as a job application, with one
 * form for both. `StoreMessage` decides how long a form lives, and `MessageForm` holds its values
 * from the first render to the answer. The shopper's record supplies the sender's details, and
 * those that pass the schema are locked. A success shows a message, goes back and clears the form;
 * a failure keeps what was typed, so that it can be sent again.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { TypeMessage, useSendEmailMutation } from '@/api';
import { CustomStoreForm, type StoreFormValues } from '@/components/company/CustomStoreForm/CustomStoreForm';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { masks } from '@/utils/masks';
import { contactUsSchema, workUsSchema } from './schemas';

const kinds = {
  contact: { schema: contactUsSchema, typeMessage: TypeMessage.CONTACT_US },
  work: { schema: workUsSchema, typeMessage: TypeMessage.WORK_WITH_US },
};

/**
 * The fields that a shopper's record can fill in. Only these are ever locked or checked at the
 * start.
 */
const senderFields = ['name', 'documentNo', 'email'] as const;

export const ContactUs = () => <StoreMessage formType="contact" />;
export const WorkUs = () => <StoreMessage formType="work" />;

interface StoreMessageProps {
  formType: keyof typeof kinds;
}

/**
 * Clears the form at a logout. As a tab it stays open, and a guest's message would be sent in the name of the shopper who
 * has left.
 */
function StoreMessage({ formType }: StoreMessageProps) {
  const [logouts, setLogouts] = useState(0);
  useOnSessionEnd((end) => {
    if (end === 'logout') setLogouts((count) => count + 1);
  });
  // A new key mounts a new `MessageForm`, which works out its defaults and locks again. An expired
  // session leaves the count, and so the typed text, as it was.
  return <MessageForm key={logouts} formType={formType} />;
}

function MessageForm({ formType }: StoreMessageProps) {
  const { schema, typeMessage } = kinds[formType];
  const { consumerData, favoriteUnit } = useConsumer();
  const { showSnackbar } = useSnackBar();
  const { back } = useNavigator();

  // Worked out once per mount, so a later change of the shopper's record neither overwrites typed
  // text nor locks a field in use. It also keeps `invalid` the same array, on which the effect
  // below depends.
  const [{ defaultValues, locked, invalid }] = useState(() => {
    const values: StoreFormValues = {
      name: consumerData?.name ?? '',
      documentNo: masks.username(consumerData?.documentNo ?? '', false),
      email: consumerData?.email?.trim() ?? '',
      subject: '',
      message: '',
      file: null,
    };
    // A field stays editable if the shopper's record has no valid value for it.
    const recordFields = consumerData ? senderFields : [];
    // Checks each field by itself, so an empty subject doesn't matter here. An address of "" fails
    // `required` and stays editable. `isValidSync` throws if a picked field has an asynchronous
    // test.
    const validFields = recordFields.filter((field) => schema.pick([field]).isValidSync({ [field]: values[field] }));
    return {
      defaultValues: values,
      locked: validFields,
      invalid: recordFields.filter((field) => !validFields.includes(field)),
    };
  });
  const form = useForm<StoreFormValues>({ mode: 'onChange', defaultValues, resolver: yupResolver(schema) });
  const { trigger, handleSubmit, reset } = form;
  // In `onChange` mode an untouched field shows no error. This shows at once why a value from the
  // record was not accepted.
  useEffect(() => {
    if (invalid.length > 0) void trigger(invalid);
  }, [invalid, trigger]);

  const [send] = useSendEmailMutation({
    onCompleted() {
      showSnackbar(translate('screen.store_forms.form.success_message'), 'success');
      back();
      // Beneath another screen, the form stays open.
      reset();
    },
    onError: () => showSnackbar(translate('screen.store_forms.form.error_message'), 'danger'),
  });
  // Returns the promise of `send`, so `submit` is pending until the request ends, and
  // `useSingleRun` can tell how long a run lasts. A `file` of null spreads to nothing, which
  // leaves both file variables out.
  const submit = handleSubmit(({ file, ...texts }) =>
    send({
      variables: {
        ...texts,
        ...(file && { fileName: file.name, fileBase64: file.base64 }),
        storeId: favoriteUnit?._id ?? '',
        typeMessage,
      },
    }),
  );
  const [onSubmit, loading] = useSingleRun(() => submit());

  return <CustomStoreForm {...{ formType, locked, onSubmit, loading }} formMethods={form} />;
}
