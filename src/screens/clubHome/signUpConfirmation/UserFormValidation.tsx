import type { ReactNode } from 'react';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const ConfirmationSheet = lazyComponent(() =>
  import('./ConfirmationSheet').then(({ ConfirmationSheet }) => ConfirmationSheet),
);

/** If the retailer requires it, blocks the club until the sign-up is confirmed. Its children don't render before. */
export function UserFormValidation({ children }: { children?: ReactNode }) {
  const { isLoggedIn, consumerData } = useConsumer();
  const { configuration } = useApp();
  // Without the record, it's unknown which sheet comes first.
  if (isLoggedIn && !consumerData) return null;
  if (!configuration?.consumer_activation_after_sign_up || consumerData?.isConfirmed !== false) return children;
  return <ConfirmationSheet key={consumerData.id} userId={consumerData.id ?? ''} />;
}
