/*
 * Shows the store's contacts above a button that goes back. The checked user affects just the
 * wording of that button; where it leads is left to onPressBackButton.
 */
import { Button } from '@/components/Button/Button';
import { StoreContactsInForms } from '@/components/company/StoreContactsInForms/StoreContactsInForms';
import { Text } from '@/components/Text/Text';
import { useAuth } from './AuthContext';

/** The store's contacts, for shoppers who can't log in on their own. */
export function StoreContacts() {
  const { checkedUser, onPressBackButton } = useAuth();
  // No checked user gives no suffix, a user with a password gives "_to_password", and one without
  // gives "_to_username".
  const suffix = !checkedUser ? '' : checkedUser.consumerHasPassword ? '_to_password' : '_to_username';

  return (
    <>
      <Text fontSize="md" textAlign="center">
        screen.auth.store_contacts.title
      </Text>
      <StoreContactsInForms />
      <Button
        mt="t6"
        testID="contactsBackButton"
        onPress={onPressBackButton}
      >{`screen.auth.store_contacts.button_back${suffix}`}</Button>
    </>
  );
}
