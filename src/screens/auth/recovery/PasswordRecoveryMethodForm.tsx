/*
 * Offers the two channels for the recovery code when both can be used. With one channel or none,
 * it draws nothing and an effect moves on: to the channel that's left, or to the store's contacts.
 * The same form serves shoppers who forgot their password and those who never set one, with
 * different texts.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { useAuth } from '../AuthContext';
import type { RecoveryChannel } from './useRecovery';

/** Lets the shopper choose between e-mail and SMS for the code. Without a choice, it opens the next form by itself. */
export function PasswordRecoveryMethodForm() {
  const { checkedUser, onChooseRecoveryChannel, onChangeActiveForm, ...auth } = useAuth();
  const hasChoice = auth.canRecoveryPasswordByEmail && auth.canRecoveryPasswordBySms;

  // Runs only when the channels aren't both available, so the order of the checks doesn't favour
  // e-mail over SMS.
  const skipChoice = useEffectEvent(() => {
    if (auth.canRecoveryPasswordByEmail) onChooseRecoveryChannel('email');
    else if (auth.canRecoveryPasswordBySms) onChooseRecoveryChannel('sms');
    else onChangeActiveForm('storeContacts');
  });
  // A layout effect runs before the browser or device paints, so the empty form isn't left on
  // screen while the next one is chosen. It runs again if hasChoice changes.
  useLayoutEffect(() => {
    if (!hasChoice) skipChoice();
  }, [hasChoice]);
  // Has to come after the hooks, which React needs in the same order on each render.
  if (!hasChoice) return null;

  // A missing checkedUser also counts as registering, because the negated undefined is true.
  const isRegisterPassword = !checkedUser?.consumerHasPassword;
  return (
    <>
      <Text fontSize="md" textAlign="center">
        {`screen.auth.password_recovery_method_form.${isRegisterPassword ? 'register' : 'forgot'}_password.title`}
      </Text>
      {isRegisterPassword && (
        <Text fontSize="md" textAlign="center" mt="t3">
          screen.auth.password_recovery_method_form.register_password.subtitle
        </Text>
      )}
      <Container mt="t6" py="t4" gap="t4" borderWidth={1} borderColor="gray.300" borderRadius={8}>
        <Choice channel="email" contact={checkedUser?.hashedConsumerEmail} testID="recoveryPasswordByEmail" />
        <Separator color="gray.300" />
        <Choice channel="sms" contact={checkedUser?.hashedConsumerPhone} testID="recoveryPasswordBySms" />
      </Container>
    </>
  );
}

/**
 * Gets its handler from the context, so the parent passes just what differs between the two
 * channels.
 */
function Choice({ channel, contact, testID }: { channel: RecoveryChannel; contact?: string | null; testID: string }) {
  const { onChooseRecoveryChannel } = useAuth();
  return (
    <Container px="t4" gap="t3">
      <Text textAlign="center">
        {translate(`screen.auth.password_recovery_method_form.${channel}.label`)}{' '}
        {/* In an array, because `Text` would parse "**" in a lone string as bold. */}
        <Text fontWeight="700">{[contact]}</Text>
      </Text>
      <Button
        testID={testID}
        accessibilityLabel={translate(`accessibility.component.forgot_password.recovery_methods.${channel}`)}
        onPress={() => onChooseRecoveryChannel(channel)}
      >{`screen.auth.password_recovery_method_form.${channel}.button_label`}</Button>
    </Container>
  );
}
