/*
 * Loads a combo for the shopper's favourite store and shares it, together with the action that
 * adds it to the cart, with the components below the provider.
 */
import type { ReactNode } from 'react';
import { useComboQuery } from '@/api';
import { useAddCombo } from '@/components/catalogue/useAddCombo';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

/**
 * An empty id skips the query. The store is one of its variables, so choosing another store loads
 * the combo anew.
 */
function useComboState(comboId: string) {
  const storeId = useConsumer().favoriteStore?.ecommerceId ?? '';
  const { data, loading, error, refetch } = useComboQuery({
    variables: { comboId, storeId },
    skip: !comboId,
    notifyOnNetworkStatusChange: true,
  });
  // Supplies `onAddToCart` and `addingToCart`, which the spread below merges into the context's
  // value.
  const adding = useAddCombo(comboId, 'screen.combo.added_to_cart', true);
  return { data: data?.combo, loading, error, refetch, ...adding };
}

/**
 * The type follows from `useComboState`, so a field that is returned there is known to the
 * consumers too.
 */
export const [ComboContext, useCombo] = requiredContext<ReturnType<typeof useComboState>>('ComboProvider');

export function ComboProvider({ id, children }: { id: string; children: ReactNode }) {
  return <ComboContext value={useComboState(id)}>{children}</ComboContext>;
}
