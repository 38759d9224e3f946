import { useState } from 'react';
import { useAppTermsQuery, useUpdateConsumerMutation } from '@/api';
import type { AppTermsQuery } from '@/api/types.generated';
import { deviceId } from '@/client/deviceId';
import type { Consumer } from './ConsumerContext';

export type Term = NonNullable<AppTermsQuery['appTerms']>[number];

/** The terms in force that this consumer hasn't accepted. One without a text can't be accepted. */
export const pendingOf = (terms: readonly Term[], { lastAcceptedTerms }: Pick<Consumer, 'lastAcceptedTerms'>) =>
  terms.filter(
    ({ type, version, content }) =>
      content && !lastAcceptedTerms?.some((accepted) => accepted.type === type && accepted.version === version),
  );

export function usePendingTerms(consumer: Consumer | null) {
  const terms = useAppTermsQuery({ skip: !consumer?.isConfirmed }).data?.appTerms ?? [];
  const [update] = useUpdateConsumerMutation({ onError: (error) => console.log('Terms not accepted:', error) });
  // Nobody is asked twice in one run of the app, even when the back end didn't hear the answer.
  const [answered, setAnswered] = useState<string[]>([]);
  const keyOf = ({ type, version }: Term) => [consumer?.id, type, version].join(' ');

  return {
    pendingTerms: consumer ? pendingOf(terms, consumer).filter((term) => !answered.includes(keyOf(term))) : [],
    acceptTerm(term: Term) {
      setAnswered([...answered, keyOf(term)]);
      const { type, version } = term;
      void update({ variables: { data: {}, acceptedTerms: [{ type, version, imei: deviceId() }] } });
    },
  };
}
