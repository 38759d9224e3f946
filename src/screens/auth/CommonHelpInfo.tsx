/*
 * Shows a short text and an underlined link; a press switches the login's card to the store's
 * contacts without leaving the route. It has to be rendered inside `AuthProvider`, which supplies
 * the function that changes the form.
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { useAuth } from './AuthContext';

/** Links to the store's contacts, below forms on which shoppers may get stuck. */
export function CommonHelpInfo() {
  const { onChangeActiveForm } = useAuth();
  return (
    <Container mt="t6" alignItems="center">
      <Text>screen.auth.common_form.having_problems</Text>
      <Touchable
        testID="storeContactsLinkButton"
        accessibilityLabel={translate('accessibility.component.store_contatcs.links')}
        minHeight={44}
        justifyContent="center"
        onPress={() => onChangeActiveForm('storeContacts')}
      >
        <Text fontWeight="600" textDecoration="underline" color="info.color">
          screen.auth.common_form.contact_store
        </Text>
      </Touchable>
    </Container>
  );
}
