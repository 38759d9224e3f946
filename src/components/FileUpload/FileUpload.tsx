/*
 * Ties one attachment to a field of a form. A press opens the picker, then attach checks and
 * converts the chosen file. Its result either becomes the field's value or is shown as an error in
 * a snack bar, which leaves the earlier value in place. Meanwhile the box shows a spinner, and
 * otherwise the attached file's name with a button to delete it, or the title and subtitle if
 * there's none.
 */
import { useController, type Control, type FieldPath, type FieldValues } from 'react-hook-form';
import { ActivityIndicator } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { pickFile } from '@/platform/files';
import { useTheme } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { attach, attachmentTypes, type Attachment } from './attachment';

interface FileUploadProps<Values extends FieldValues> {
  name: FieldPath<Values>;
  /**
   * The context and the transformed values are left open, so that forms with any of these fit.
   */
  control: Control<Values, any, any>;
  label: TranslationKey;
  title: TranslationKey;
  subtitle: TranslationKey;
}

/** A form field for one picture or PDF document. */
export function FileUpload<Values extends FieldValues>({
  name,
  control,
  label,
  title,
  subtitle,
}: FileUploadProps<Values>) {
  const { field } = useController({ name, control });
  const { showSnackbar } = useSnackBar();
  const { colors } = useTheme();
  const value = field.value as Attachment | null;
  // A value without a name counts as no file, so the box then shows its title.
  const attachment = value?.name ? value : null;

  // Phones reject a second picker, which would be reported as an invalid file type.
  const [pick, isPicking] = useSingleRun(async () => {
    // The result has three forms: a string is the translation key of an error, an object is the
    // new attachment, and an empty result from the picker passes through and changes nothing. The
    // catch also covers attach, so a file that can't be read is reported as one of an invalid
    // type.
    const result = await pickFile(attachmentTypes)
      .then((file) => file && attach(file))
      .catch(() => 'screen.store_forms.form.attachment.validation.extension' as const);
    if (typeof result === 'string') showSnackbar(translate(result), 'danger');
    else if (result) field.onChange(result);
  });

  // The press area lies under the content, which lets touches through by its pointerEvents, except
  // on the delete button. Content that the label of the press area already includes is hidden from
  // screen readers.
  return (
    <Container>
      <Text fontSize="md" fontWeight="700" mb="t2">
        {label}
      </Text>
      <Container minHeight={112} justifyContent="center">
        {/* Behind the content, so that the button that removes the file isn't nested in this one. */}
        <Touchable
          accessibilityLabel={[label, attachment ? attachment.name : title, subtitle]
            .map((text) => translate(text as TranslationKey))
            .join(' ')}
          aria-busy={isPicking}
          {...{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }}
          {...{ borderWidth: 1, borderStyle: 'dashed', borderColor: 'gray.500', borderRadius: 8, bg: 'gray.50' }}
          onPress={() => pick()}
        />
        {isPicking ? (
          <ActivityIndicator color={colors.client.primary.backgroundColor} style={{ pointerEvents: 'none' }} />
        ) : attachment ? (
          <Container alignItems="center" pt="t4" px="t4" pointerEvents="box-none">
            <Container aria-hidden alignItems="center" gap="t3" pointerEvents="none">
              <Text raw fontSize="md" textAlign="center">
                {attachment.name}
              </Text>
              <Container width={48} height={1} bg="gray.400" />
            </Container>
            <Touchable
              accessibilityLabel={translate('screen.store_forms.form.file_upload.delete_file')}
              flexDirection="row"
              alignItems="center"
              gap="t2"
              px="t4"
              minHeight={44}
              onPress={() => field.onChange(null)}
            >
              <AwesomeIcon icon="trash" size="md" color="danger.color" />
              <Text color="danger.color">screen.store_forms.form.file_upload.delete_file</Text>
            </Touchable>
          </Container>
        ) : (
          <Container aria-hidden alignItems="center" gap="t1" p="t4" pointerEvents="none">
            <Text textAlign="center">{title}</Text>
            <Text fontSize="xs" textAlign="center" color="gray.600">
              {subtitle}
            </Text>
          </Container>
        )}
      </Container>
    </Container>
  );
}
