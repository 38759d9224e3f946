/*
 * Shows a store's contacts as a wrapping row of buttons, each of which opens its URL. `contactsOf`
 * builds the list from the store and the contacts of `useContacts`.
 */
import type { AppStoreFragment } from '@/api/types.generated';
import { useContacts } from '@/components/company/StoreContactsInForms/useContacts';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Text } from '@/components/Text/Text';
import { openUrl } from '@/utils/openUrl';
import { contactsOf } from './detailRules';

/**
 * The store is optional because `Details` renders this even when it has no record.
 */
export function Contacts({ store }: { store?: AppStoreFragment }) {
  // Each `title` serves as key, test ID and end of the translation key, so it has to be unique
  // within the list and have a text under `screen.store_details.contacts`.
  const contacts = contactsOf(store, useContacts().contacts);
  // Returning early keeps the heading from standing alone.
  if (contacts.length === 0) return null;
  return (
    <Container gap="t2">
      <Text role="heading" fontWeight="600">
        screen.store_details.contacts.title
      </Text>
      <Container flexDirection="row" flexWrap="wrap" gap="t1">
        {contacts.map(({ title, icon, type, url }) => (
          <IconButton
            key={title}
            testID={`button_${title}`}
            label={`screen.store_details.contacts.${title}`}
            LabelProps={{ fontSize: 'xs', fontWeight: '400' }}
            iconName={icon}
            iconType={type}
            iconSize="md"
            color="gray.600"
            flexGrow={1}
            flexBasis={100}
            minHeight={44}
            p="t2"
            hitSlop={0}
            borderWidth={1}
            borderRadius={8}
            borderColor="client.secondary.backgroundColor"
            onPress={() => openUrl(url)}
          />
        ))}
      </Container>
    </Container>
  );
}
