/*
 * Shows the first pending term in a sheet whose code is imported separately, and nothing if there
 * is none.
 */
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { useConsumer } from '@/state/consumer/ConsumerContext';

const TermsConditionsBottomSheet = lazyComponent(() =>
  import('@/components/consumer/TermsConditionsBottomSheet/TermsConditionsBottomSheet').then(
    ({ TermsConditionsBottomSheet }) => TermsConditionsBottomSheet,
  ),
);

/** Blocks the app until the shopper has accepted all changed terms, one after another. */
export function PendingTerms() {
  const { pendingTerms = [], acceptTerm } = useConsumer();
  const [term] = pendingTerms;
  if (!term) return null;
  // The key changes with the term, so the next one gets a new sheet and doesn't inherit that the
  // previous text was read.
  return (
    <TermsConditionsBottomSheet
      key={`${term.type}${term.version}`}
      hasTermsToAccept
      content={term.content}
      action={() => acceptTerm(term)}
    />
  );
}
