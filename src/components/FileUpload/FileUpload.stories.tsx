/*
 * Puts the upload field in a form of its own, which takes its default value from the story's args.
 * The form reads that value when it mounts, so a later change of the arg needs a remount.
 */
import { useForm } from 'react-hook-form';
import type { Attachment } from './attachment';
import { FileUpload } from './FileUpload';

function FileUploadStory({ file }: { file: Attachment | null }) {
  const { control } = useForm({ defaultValues: { file } });
  return (
    <FileUpload
      name="file"
      control={control}
      label="screen.store_forms.form.file_upload.label"
      title="screen.store_forms.form.file_upload.title"
      subtitle="screen.store_forms.form.file_upload.subtitle"
    />
  );
}

export default { title: 'FileUpload', component: FileUploadStory, args: { file: null } };

export const Empty = {};
export const WithFile = { args: { file: { name: 'curriculo-maria-jose.pdf', base64: '' } } };
