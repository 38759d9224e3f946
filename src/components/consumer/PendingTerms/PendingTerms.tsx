import { deferredPart } from '@/components/Deferred/deferredPart';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const TermsConditionsBottomSheet = deferredPart(() =>
  import('@/components/consumer/TermsConditionsBottomSheet/TermsConditionsBottomSheet').then(
    ({ TermsConditionsBottomSheet }) => TermsConditionsBottomSheet,
  ),
);

/** Holds the app until the shopper has accepted the terms that changed, one after another. */
export function PendingTerms() {
  const { pendingTerms = [], acceptTerm } = useConsumer();
  const [term] = pendingTerms;
  if (!term) return null;
  return (
    <TermsConditionsBottomSheet
      key={`${term.type}${term.version}`}
      hasTermsToAccept
      content={term.content}
      action={() => acceptTerm(term)}
    />
  );
}
