/*
 * Lays out the fields of a message to the store and binds each to the control that the caller
 * passes in. The caller owns the values, the validation and the sending; this component reads the
 * validity to enable the button and moves the focus between fields. formType picks the
 * introduction's text and prefixes the test IDs, while the fields are the same for both kinds.
 */
import { useFormState, type UseFormReturn } from 'react-hook-form';
import { Button } from '@/components/Button/Button';
import type { Attachment } from '@/components/FileUpload/attachment';
import { FileUpload } from '@/components/FileUpload/FileUpload';
import { Input } from '@/components/Input/Input';
import { Screen } from '@/components/Screen/Screen';
import { Separator } from '@/components/Separator/Separator';
import { StoreContactsInForms } from '@/components/company/StoreContactsInForms/StoreContactsInForms';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

/**
 * The keys double as the input names, so renaming one means changing its input and any focus or
 * lock that refers to it.
 */
export interface StoreFormValues {
  name: string;
  documentNo: string;
  email: string;
  subject: string;
  message: string;
  /**
   * Null when no file is attached.
   */
  file: Attachment | null;
}

interface CustomStoreFormProps {
  formType: 'contact' | 'work';
  /**
   * The loose type arguments accept forms whose resolver has its own context or output type.
   */
  formMethods: UseFormReturn<StoreFormValues, any, any>;
  /**
   * The form's values aren't passed; the caller takes them from its own form methods, for example
   * through handleSubmit.
   */
  onSubmit: () => void;
  loading: boolean;
  /** The fields that are filled from the shopper's record and can't be edited. */
  locked?: readonly (keyof StoreFormValues)[];
}

/** Makes a long text show from its beginning. */
const START = { start: 0, end: 0 };

/** The form for a message to the store: a question or a job application. */
export function CustomStoreForm({ formType, formMethods, onSubmit, loading, locked = [] }: CustomStoreFormProps) {
  const { control, setFocus } = formMethods;
  // Subscribes to the validity here, so the button updates even if the caller doesn't rerender.
  const { isValid } = useFormState({ control });
  // Yields false for an unlocked field, and spreading false adds no props. The inputs for name,
  // documentNo and email spread it last, so it overrides what comes before. A locked name, for
  // example, gets editable false and its selection at 0.
  const lock = (field: keyof StoreFormValues) => locked.includes(field) && { editable: false, selection: START };
  // The submit key moves on to the given field. With this submitBehavior the current input isn't
  // blurred first, so the keyboard can stay open during the move. The const assertion keeps the
  // literal types that the input's props expect.
  const focusNext = (field: keyof StoreFormValues) =>
    ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => setFocus(field) }) as const;

  return (
    <Screen>
      <Text>{`screen.store_forms.${formType}.text`}</Text>
      <Separator mt="t5" mb={20} />
      <Input
        name="name"
        control={control}
        required
        label="screen.store_forms.form.name.label"
        placeholder={translate('screen.store_forms.form.name.placeholder')}
        accessibilityLabel={translate('screen.store_forms.form.name.accessibility')}
        testID={`${formType}UsnameInput`}
        autoComplete="name"
        {...focusNext('documentNo')}
        {...lock('name')}
      />
      <Input
        name="documentNo"
        control={control}
        label="screen.store_forms.form.document_no.label"
        placeholder={translate('screen.store_forms.form.document_no.placeholder')}
        accessibilityLabel={translate('screen.store_forms.form.document_no.accessibility')}
        testID={`${formType}UsDocumentInput`}
        mask="CPF_CNPJ"
        keyboardType="numeric"
        {...lock('documentNo')}
      />
      <Input
        name="email"
        control={control}
        required
        label="screen.store_forms.form.email.label"
        placeholder={translate('screen.store_forms.form.email.placeholder')}
        accessibilityLabel={translate('screen.store_forms.form.email.accessibility')}
        testID={`${formType}UsEmailInput`}
        mask="EMAIL"
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        {...focusNext('subject')}
        {...lock('email')}
      />
      <Input
        name="subject"
        control={control}
        required
        label="screen.store_forms.form.subject.label"
        placeholder={translate('screen.store_forms.form.subject.placeholder')}
        accessibilityLabel={translate('screen.store_forms.form.subject.accessibility')}
        testID={`${formType}UsSubjectInput`}
        {...focusNext('message')}
      />
      <Input
        name="message"
        control={control}
        required
        label="screen.store_forms.form.message.label"
        placeholder={translate('screen.store_forms.form.message.placeholder')}
        accessibilityLabel={translate('screen.store_forms.form.message.accessibility')}
        testID={`${formType}UsMessageInput`}
        multiline
        height={200}
        characterCount
        maxLength={5000}
        returnKeyType="next"
      />
      <FileUpload
        name="file"
        control={control}
        label="screen.store_forms.form.file_upload.label"
        title="screen.store_forms.form.file_upload.title"
        subtitle="screen.store_forms.form.file_upload.subtitle"
      />
      <Button
        size="lg"
        mt="t6"
        testID={`${formType}UsSubmitButton`}
        accessibilityLabel={translate('screen.store_forms.form.submit.accessibility')}
        disabled={!isValid}
        loading={loading}
        onPress={onSubmit}
      >
        screen.store_forms.form.submit.label
      </Button>
      <StoreContactsInForms pb="t5" />
    </Screen>
  );
}
