/*
 * Opens the terms sheet of a raffle for a logged-in shopper whose record has terms that aren't
 * accepted yet. Accepting sends the raffle and the device id to the server, refusing navigates
 * back, and closing marks the question as answered.
 */
import { useState } from 'react';
import { useAcceptRaffleOptinMutation } from '@/api';
import type { RaffleFragment } from '@/api/types.generated';
import { deviceId } from '@/client/deviceId';
import { TermsConditionsBottomSheet } from '@/components/consumer/TermsConditionsBottomSheet/TermsConditionsBottomSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { useWarnOfFailure } from '@/hooks/useWarnOfFailure';
import { useConsumer } from '@/state/consumer/ConsumerContext';

/** Asks a member for the raffle's terms, once a visit. Who refuses them leaves the raffle. */
export function OptinTerms({ raffle: { _id: raffleId, terms, is_optin_accepted } }: { raffle: RaffleFragment }) {
  const { isLoggedIn } = useConsumer();
  const { back } = useNavigator();
  // This is local state, so it is lost on unmount. A later visit asks again unless the raffle's
  // record says by then that the terms are accepted.
  const [isAnswered, setIsAnswered] = useState(false);
  const [accept] = useAcceptRaffleOptinMutation({ onError: useWarnOfFailure() });

  // The check in rejectAction keeps a refusal that is reported after the sheet has closed from
  // navigating back.
  return (
    <TermsConditionsBottomSheet
      content={terms}
      hasTermsToAccept={Boolean(isLoggedIn && terms) && !is_optin_accepted && !isAnswered}
      action={() => void accept({ variables: { raffleId, imei: deviceId() } })}
      rejectAction={() => !isAnswered && back()}
      onClose={() => setIsAnswered(true)}
    />
  );
}
