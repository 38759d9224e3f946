import { useIsFocused } from '@react-navigation/native';
import { SingUpConfirmationChannel, useMeQuery, useResendSignUpConfirmationAppMutation } from '@/api';
import { Button } from '@/components/Button/Button';
import { SwingingIcon } from '@/components/SwingingIcon/SwingingIcon';
import { Text } from '@/components/Text/Text';
import { useCountdown } from '@/hooks/useCountdown';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { BlockingSheet } from '../BlockingSheet';

const POLL_INTERVAL = 5000;
const SECONDS_BETWEEN_LINKS = 60;

function useUserFormValidation(userId: string) {
  const { handleLogout } = useConsumer();
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const [resendAfter, startWait] = useCountdown();
  // The cached record may be older than the tap on the link, so the sheet waits for a fresh one.
  const { loading } = useMeQuery({ skip: !useIsFocused(), fetchPolicy: 'network-only', pollInterval: POLL_INTERVAL });

  const [resend] = useResendSignUpConfirmationAppMutation({
    onCompleted: () =>
      showSnackbar(translate('component.club.user_form_validation.send_token.success_message'), 'success'),
    onError: () => {},
  });
  const onResend = async () => {
    startWait(SECONDS_BETWEEN_LINKS);
    const channels = [SingUpConfirmationChannel.EMAIL, SingUpConfirmationChannel.SMS];
    const results = await Promise.all(channels.map((type) => resend({ variables: { input: { type, userId } } })));
    // It's enough if one of the two messages went out.
    if (results.every(({ error }) => error))
      showSnackbar(translate('component.club.user_form_validation.send_token.error_message'), 'danger');
  };
  const onNewRegister = () => {
    navigate('auth', { redirecting: true });
    void handleLogout();
  };

  return { openBottomSheet: !loading, resendAfter, onResend, onEdit: () => navigate('my_profile'), onNewRegister };
}

/** Says that confirmation links were sent. It polls the shopper's record, and closes once that is confirmed. */
export function ConfirmationSheet({ userId }: { userId: string }) {
  const { openBottomSheet, resendAfter, onResend, onEdit, onNewRegister } = useUserFormValidation(userId);

  if (!openBottomSheet) return null;
  return (
    <BlockingSheet title="component.club.user_form_validation.modal_title" titleAlign="center">
      <SwingingIcon icon="envelope" size={100} loop />
      <Text fontSize="3xl" fontWeight="600" textAlign="center" my="t3">
        component.club.user_form_validation.title
      </Text>
      <Text color="gray.500" textAlign="center" mb="t3">
        component.club.user_form_validation.subtitle
      </Text>
      <Text color="gray.500" textAlign="center" mb="t5">
        component.club.user_form_validation.extra_message
      </Text>
      <Button variant="primary" mb="t3" disabled={resendAfter > 0} onPress={onResend}>
        {translate('component.club.user_form_validation.resend_button', { time: resendAfter || '' }).trim()}
      </Button>
      <Button variant="cancel" mb="t2" onPress={onEdit}>
        component.club.user_form_validation.edit_button
      </Button>
      <Button variant="default" textDecoration="underline" onPress={onNewRegister}>
        component.club.user_form_validation.new_register_button
      </Button>
    </BlockingSheet>
  );
}
