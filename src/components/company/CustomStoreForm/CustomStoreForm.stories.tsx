/*
 * Shows both kinds of the form and its sending state. The form needs react-hook-form methods from
 * its parent, so a wrapper component creates them with empty values.
 */
import { useForm } from 'react-hook-form';
import { CustomStoreForm, type StoreFormValues } from './CustomStoreForm';

function CustomStoreFormStory(props: { formType: 'contact' | 'work'; loading: boolean; onSubmit: () => void }) {
  // There's no resolver, so only rules registered by the inputs can make this form invalid.
  const formMethods = useForm<StoreFormValues>({
    mode: 'onChange',
    defaultValues: { name: '', documentNo: '', email: '', subject: '', message: '', file: null },
  });
  return <CustomStoreForm {...props} formMethods={formMethods} />;
}

export default {
  title: 'CustomStoreForm',
  component: CustomStoreFormStory,
  args: { formType: 'contact', loading: false },
  argTypes: { onSubmit: { action: 'sent' } },
  parameters: { layout: 'fullscreen' },
};

export const Contact = {};
export const Work = { args: { formType: 'work' } };
export const Sending = { args: { loading: true } };
