/*
 * Lists up to three contacts below a heading, each as a button that opens the matching app. The
 * contacts and their handlers come from `useContacts`, which chooses the source and builds the
 * links. This component only decides which rows show: one without a text is left out, while the
 * heading stays even if there are no rows.
 */
import { ContactItem } from '@/components/company/ContactItem/ContactItem';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { useContacts } from './useContacts';

/** The company's phone, WhatsApp and e-mail address, if it has them. Each opens its app. */
export function StoreContactsInForms(props: Omit<ContainerProps, 'children'>) {
  const { contacts, handlePhoneOpen, handleWhatsappOpen, handleEmailOpen } = useContacts();
  // A row's position here becomes the number in its test id, hidden rows included, so reordering
  // the rows changes the ids. What remains of a row besides `text` and `open` goes to
  // `ContactItem` as its icon.
  const rows = [
    { icon: 'phone', text: contacts?.phone, open: handlePhoneOpen },
    { icon: 'whatsapp', iconType: 'brands', text: contacts?.whatsapp, open: handleWhatsappOpen },
    { icon: 'envelope', iconType: 'regular', text: contacts?.contactEmail, open: handleEmailOpen },
  ] as const;

  return (
    <Container {...props}>
      <Text role="heading" mt="t5" fontSize="md" textAlign="center">
        component.store_contacts_in_forms.title
      </Text>
      {rows.map(
        ({ text, open, ...icon }, index) =>
          text && (
            <Touchable
              key={icon.icon}
              testID={`storeContactsInFormsButton_${index}`}
              accessibilityLabel={`${translate('accessibility.component.store_contacts_in_forms.button')}: ${text}`}
              mt="t6"
              onPress={open}
            >
              <ContactItem {...icon} text={text} />
            </Touchable>
          ),
      )}
    </Container>
  );
}
