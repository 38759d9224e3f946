/*
 * Shows the two sheets of an account deletion: the question before it and the message after it.
 * Both take their visibility and handlers from the profile context, so they hold no state and must
 * be rendered under its provider. Confirming starts the request there, and its success swaps the
 * first sheet for the second.
 */
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useMyProfile } from './MyProfileProvider';

export function DeleteAccountConfirmSheet() {
  // While the request runs, `deletingAccount` locks the sheet: it can't be closed, cancel is
  // disabled and confirm shows its loading state.
  const { showDeleteAccountSheet, deletingAccount, onConfirmDeleteAccount, onCloseDeleteAccountSheet } = useMyProfile();
  return (
    <BottomSheetNew
      open={showDeleteAccountSheet}
      onClose={onCloseDeleteAccountSheet}
      isClosable={!deletingAccount}
      title="screen.my_profile.delete_account"
    >
      <Text fontSize="md">screen.my_profile.delete_account_msg</Text>
      <Separator my="t5" />
      <Container flexDirection="row" gap="t3">
        <Button
          flex={1}
          variant="cancel"
          testID="cancel"
          disabled={deletingAccount}
          onPress={onCloseDeleteAccountSheet}
        >
          component.button.cancel
        </Button>
        <Button flex={1} variant="primary" testID="confirm" loading={deletingAccount} onPress={onConfirmDeleteAccount}>
          component.button.confirm
        </Button>
      </Container>
    </BottomSheetNew>
  );
}

export function DeleteSuccessSheet() {
  // The message names the favorite store, or else the favorite unit. `||` also passes over an
  // empty name, and without either the placeholder gets an empty string.
  const { favoriteStore, favoriteUnit } = useConsumer();
  const { showDeleteSuccessSheet, onCloseDeleteSuccessSheet } = useMyProfile();
  return (
    <BottomSheetNew
      open={showDeleteSuccessSheet}
      onClose={onCloseDeleteSuccessSheet}
      title="screen.my_profile.delete_success_title"
    >
      <Text fontSize="md" mb="t6" i18nProps={{ store: favoriteStore?.name || favoriteUnit?.name || '' }}>
        screen.my_profile.delete_success_msg
      </Text>
      <Button variant="primary" testID="confirm" onPress={onCloseDeleteSuccessSheet}>
        component.button.close
      </Button>
    </BottomSheetNew>
  );
}
