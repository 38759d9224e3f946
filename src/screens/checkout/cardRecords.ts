import { useEffect, useRef } from 'react';
import type { CardInput } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { GET_CARD_QUERY, GET_TOKENIZED_CARD } from '@/client/local/documents';
import type { LocalState } from '@/client/local/LocalState';
import { useConsumer } from '@/state/consumer/ConsumerContext';

/** The card to pay with: a new one, a saved one, or none. It's only kept in memory. */
export interface CardRecords {
  cardResponse?: { card: CardInput; installments: number | null } | null;
  tokenizedCard?: LocalState['tokenizedCard'];
}

/** Replaces both records: the one that isn't given is cleared, so that there are never two cards. */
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
    // Deferred, because a screen that replaces this one mounts only later in the same React commit.
    void Promise.resolve().then(() => openSteps || clearCardRecords());
  };
}

/** Clears the card when the last checkout screen unmounts, and when the store changes. */
export function useCardRecordsLifetime() {
  useEffect(() => countStep(), []);

  const storeId = useConsumer().favoriteStore?.id;
  const cardStoreId = useRef(storeId);
  useEffect(() => {
    if (cardStoreId.current !== storeId) clearCardRecords();
    cardStoreId.current = storeId;
  }, [storeId]);
}
