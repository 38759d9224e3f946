import type { ReactNode } from 'react';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const ConfirmationSheet = deferredPart(() =>
  import('./ConfirmationSheet').then(({ ConfirmationSheet }) => ConfirmationSheet),
);

/** Holds the club until the shopper has confirmed the sign-up, where the retailer asks for that. Its children wait too. */
export function UserFormValidation({ children }: { children?: ReactNode }) {
  const { isLoggedIn, consumerData } = useConsumer();
  const { configuration } = useApp();
  // Until the record is there, nobody knows whose turn it is.
  if (isLoggedIn && !consumerData) return null;
  if (!configuration?.consumer_activation_after_sign_up || consumerData?.isConfirmed !== false) return children;
  return <ConfirmationSheet key={consumerData.id} userId={consumerData.id ?? ''} />;
}
