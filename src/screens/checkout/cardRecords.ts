import { useEffect, useRef } from 'react';
import type { CardInput } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { GET_CARD_QUERY, GET_TOKENIZED_CARD } from '@/client/local/documents';
import type { LocalState } from '@/client/local/LocalState';
import { useConsumer } from '@/state/consumer/ConsumerContext';

/** The card that pays: a typed one, a saved one, or none. It lives in memory only. */
export interface CardRecords {
  cardResponse?: { card: CardInput; installments: number | null } | null;
  tokenizedCard?: LocalState['tokenizedCard'];
}

/** What isn't named is cleared, so that there are never two cards. */
export function writeCardRecords({ cardResponse = null, tokenizedCard = null }: CardRecords) {
  cacheAccess.writeQuery(GET_CARD_QUERY, { cardResponse });
  cacheAccess.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard });
}

export const clearCardRecords = () => writeCardRecords({});

export const readCardRecords = (): CardRecords => ({
  cardResponse: cacheAccess.readQuery(GET_CARD_QUERY)?.cardResponse as CardRecords['cardResponse'],
  tokenizedCard: cacheAccess.readQuery(GET_TOKENIZED_CARD)?.tokenizedCard,
});

let openSteps = 0;

function countStep() {
  openSteps++;
  return () => {
    openSteps--;
    // Waits, because a step that replaces this one is counted only later in the same commit of React.
    void Promise.resolve().then(() => openSteps || clearCardRecords());
  };
}

/** The card is forgotten with the last of the checkout's screens, and when the store changes. */
export function useCardRecordsLifetime() {
  useEffect(() => countStep(), []);

  const storeId = useConsumer().favoriteStore?.id;
  const cardStoreId = useRef(storeId);
  useEffect(() => {
    if (cardStoreId.current !== storeId) clearCardRecords();
    cardStoreId.current = storeId;
  }, [storeId]);
}
