/*
 * Shows the shopper's record in an editable form, with buttons to save, to cancel and to ask for
 * the account's deletion. The provider wraps the screen and the success sheet, so that the form,
 * the buttons and the sheets share one state. The screen itself only decides what to show: the
 * form once a record is known, a loader while a logged-in shopper has none, and otherwise nothing.
 */
import { useState } from 'react';
import { useMeQuery } from '@/api';
import { Button } from '@/components/Button/Button';
import { ConsumerForm } from '@/components/consumer/ConsumerForm/ConsumerForm';
import { kindOf } from '@/components/consumer/ConsumerForm/values';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { useConsumer, type Consumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { DeleteAccountConfirmSheet, DeleteSuccessSheet } from './DeleteAccountSheets';
import { MyProfileProvider, useMyProfile } from './MyProfileProvider';

/** Lets the shopper edit their own data, or request its deletion. */
export const MyProfile = () => (
  <MyProfileProvider>
    <MyProfileScreen />
    {/* Beside the screen: inside, it wouldn't open without a connection. Closing it ends the session. */}
    <DeleteSuccessSheet />
  </MyProfileProvider>
);

function MyProfileScreen() {
  useRedirectToLogin();
  const { isLoggedIn, consumerData } = useConsumer();
  // Kept when the session ends, so that the form still has what was typed when the shopper returns from the login.
  const [consumer, setConsumer] = useState(consumerData);
  // Setting state while rendering makes React render again at once with the new record, before the
  // children see the old one. The comparison ends the loop, since both are then the same object.
  // An absent record is skipped, which keeps the last one.
  if (consumerData && consumerData !== consumer) setConsumer(consumerData);

  return (
    <Screen
      noScroll={!consumer}
      wrapSafeArea={false}
      backgroundColor="backgroundDefault"
      bgStatusBar="client.primary.backgroundColor"
      Footer={<DeleteAccountConfirmSheet />}
    >
      {consumer ? <Profile consumer={consumer} /> : isLoggedIn && <LoadingProfile />}
    </Screen>
  );
}

function LoadingProfile() {
  // `notifyOnNetworkStatusChange` makes `loading` true again during a refetch, so the spinner
  // replaces the retry button. The result isn't used here: this component goes away once the
  // context has the record.
  const { loading, refetch } = useMeQuery({ notifyOnNetworkStatusChange: true });
  return loading ? <Spinner /> : <TryAgain onPress={refetch} />;
}

function Profile({ consumer }: { consumer: Consumer }) {
  // The form has no save button of its own here. It hands its submit function to `onSubmit`, and
  // the save button below reaches it through `onSave`.
  const { onSubmit, onFormStatusChange, onOpenDeleteAccountSheet } = useMyProfile();

  return (
    <Container pb="t6">
      <Text fontSize="md" textAlign="center" mb="t5">
        screen.my_profile.message
      </Text>
      <ConsumerForm
        type={kindOf(consumer)}
        show
        showTitle={false}
        onSubmit={onSubmit}
        onFormStatusChange={onFormStatusChange}
      />
      <Button
        testID="deleteAccount"
        variant="default"
        size="sm"
        alignSelf="center"
        color="danger.color"
        textDecoration="underline"
        onPress={onOpenDeleteAccountSheet}
      >
        screen.my_profile.delete_account
      </Button>
      <FooterButtons />
    </Container>
  );
}

function FooterButtons() {
  const { isDirty, isValid, isSaving, onSave, onCancel } = useMyProfile();
  // Without changes there is nothing to save or discard, so both buttons stay hidden. A changed
  // but invalid form shows them with save disabled.
  if (!isDirty) return null;

  return (
    <Container flexDirection="row" gap="t3" mt="t4">
      <Button
        flex={1}
        variant="cancel"
        testID="myProfileScreenCancelButton"
        accessibilityLabel={translate('accessibility.screen.my_profile.cancel_button')}
        onPress={onCancel}
      >
        component.button.cancel
      </Button>
      <Button
        flex={1}
        testID="myProfileScreenConfirmButton"
        accessibilityLabel={translate('accessibility.screen.my_profile.confirm_button')}
        disabled={!isValid}
        loading={isSaving}
        onPress={onSave}
      >
        component.button.save
      </Button>
    </Container>
  );
}
