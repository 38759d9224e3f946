import { useState } from 'react';
import { useCreateConsumerDeleteRequestMutation } from '@/api';
import { serverMessage } from '@/client/operations';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { useBiometric } from '@/hooks/useBiometric';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';

/** Asks whether the account is to be deleted, tells that it will be, and ends the session. */
export function DeleteAccountSheets({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { handleLogout, favoriteStore, favoriteUnit } = useConsumer();
  const { navigateHome } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const { deleteCredential } = useBiometric();
  const [isRequested, setIsRequested] = useState(false);

  const [requestDeletion, { loading }] = useCreateConsumerDeleteRequestMutation({
    onCompleted() {
      void deleteCredential();
      onClose();
      setIsRequested(true);
    },
    onError(error) {
      const message = serverMessage(error) ?? translate('errors.unexpected');
      const isPending = message === 'This user already has a pending delete data request';
      showSnackbar(isPending ? translate('screen.my_profile.invalid_delete_request') : message, 'danger');
      navigateHome();
    },
  });

  const finish = () => {
    setIsRequested(false);
    // In this order: the profile sends whoever is logged out to the login.
    navigateHome();
    void handleLogout();
  };

  return (
    <>
      <BottomSheetNew open={open} onClose={onClose} isClosable={!loading} title="screen.my_profile.delete_account">
        <Text fontSize="md">screen.my_profile.delete_account_msg</Text>
        <Separator my="t5" />
        <Container flexDirection="row" gap="t3">
          <Button flex={1} variant="cancel" testID="cancel" disabled={loading} onPress={onClose}>
            component.button.cancel
          </Button>
          <Button flex={1} variant="primary" testID="confirm" loading={loading} onPress={() => requestDeletion()}>
            component.button.confirm
          </Button>
        </Container>
      </BottomSheetNew>
      <BottomSheetNew open={isRequested} onClose={finish} title="screen.my_profile.delete_success_title">
        <Text fontSize="md" mb="t6" i18nProps={{ store: favoriteStore?.name || favoriteUnit?.name || '' }}>
          screen.my_profile.delete_success_msg
        </Text>
        <Button variant="primary" testID="confirm" onPress={finish}>
          component.button.close
        </Button>
      </BottomSheetNew>
    </>
  );
}
