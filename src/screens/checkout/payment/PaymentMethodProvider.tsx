/*
 * Holds the state of the payment step and offers it, with its actions, to the screen and the
 * sheets through a context. Pressing a method or card either saves it at once or opens a sheet
 * that asks for more. Either way a payment goes through `payWith`, which writes the card records,
 * saves the choice with the mutation for its kind and then moves on to the summary. `sheet` names
 * the open sheet, so opening one replaces another. The methods load on focus once a store id is
 * known, and again when `loadMethods` is called.
 */
import type { PropsWithChildren } from 'react';
import {
  useAllPaymentMethodsLazyQuery,
  useRemoveConsumerCardMutation,
  useSaveCartOfflinePaymentMethodMutation,
  useSaveCartOnlinePaymentMethodMutation,
} from '@/api';
import type { AllPaymentMethodsQuery } from '@/api/types.generated';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';
import { writeCardRecords, type CardRecords } from '../cardRecords';
import { useServerTotal } from '../totals/useServerTotal';
import { useCheckoutNavigation } from '../useCheckoutNavigation';
import { useCustomState } from '../useCustomState';

type Online = NonNullable<AllPaymentMethodsQuery['cartOnlinePaymentMethods']>;
export type OnlineMethod = Online['paymentMethods'][number];
export type SavedCard = Online['savedCards'][number];
export type OfflineMethod = NonNullable<AllPaymentMethodsQuery['cartOfflinePaymentMethods']>['paymentMethods'][number];

/** A payment method with its details. Whether it's online depends on the method, not on the selected tab. */
type Choice = ({ online: OnlineMethod } & CardRecords) | { offline: OfflineMethod; changeFor?: number };

type Sheet = 'card' | 'change' | 'info' | 'useSavedCard' | 'deleteSavedCard';

interface PaymentMethodState {
  /** The last response. It stays while the next one is loading. */
  methods?: { online: OnlineMethod[]; offline: OfflineMethod[]; savedCards: SavedCard[] };
  /**
   * Reset at the start of each load, so it describes the latest one only.
   */
  hasFailed?: boolean;
  sheet?: Sheet;
  /** The method or card that was pressed last. The closing sheet still shows it, so it isn't cleared. */
  online?: OnlineMethod;
  offline?: OfflineMethod;
  savedCard?: SavedCard;
  /**
   * Set when a save starts and not cleared afterwards, so it means something only together with
   * `isSaving`.
   */
  savingMethod?: OnlineMethod | OfflineMethod;
}

/**
 * The context's type follows from what `usePaymentStep` returns, so a member added there needs no
 * second declaration.
 */
export const [PaymentMethodContext, usePaymentMethod] =
  requiredContext<ReturnType<typeof usePaymentStep>>('PaymentMethodProvider');

export const PaymentMethodProvider = ({ children }: PropsWithChildren) => (
  <PaymentMethodContext value={usePaymentStep()}>{children}</PaymentMethodContext>
);

function usePaymentStep() {
  const storeId = useConsumer().favoriteStore?.ecommerceId ?? '';
  const { back } = useNavigator();
  const { advanceTo } = useCheckoutNavigation();
  const { showSnackbar, showFailure } = useSnackBar();
  const [state, merge] = useCustomState<PaymentMethodState>({});
  const { methods, sheet } = state;
  useServerTotal();

  const closeSheets = () => merge({ sheet: undefined });
  // An open sheet takes the back action for itself; `back` is handed over only when none is open.
  useGoBack(sheet ? closeSheets : back);

  // `no-cache` makes each load ask the server and keeps the answer out of Apollo's cache, so the
  // copy in `state` is the one that has to be updated after a change.
  const [fetchMethods] = useAllPaymentMethodsLazyQuery({ fetchPolicy: 'no-cache' });
  const loadMethods = async () => {
    merge({ hasFailed: false });
    const { data, error } = await fetchMethods({ variables: { storeId } });
    // Without data the earlier `methods` stay in place, so a failed reload doesn't empty the
    // lists.
    if (!data) return merge({ hasFailed: Boolean(error) });
    const { cartOnlinePaymentMethods: online, cartOfflinePaymentMethods: offline } = data;
    merge({
      methods: {
        online: online?.paymentMethods ?? [],
        offline: offline?.paymentMethods ?? [],
        savedCards: online?.savedCards ?? [],
      },
    });
  };
  useOnFocus(() => void (storeId && loadMethods()), [storeId]);

  const [saveOnline] = useSaveCartOnlinePaymentMethodMutation({ onError: showFailure });
  const [saveOffline] = useSaveCartOfflinePaymentMethodMutation({ onError: showFailure });
  const saveMethod = (choice: Choice) => {
    if ('online' in choice) return saveOnline({ variables: { storeId, paymentMethodId: choice.online.id } });
    // An offline method that is paid without change is sent with `changeFor` 0.
    const { offline, changeFor = 0 } = choice;
    return saveOffline({ variables: { storeId, paymentMethodId: offline.id, changeFor } });
  };

  // The sheet stays open until its method is saved, so that a failure loses nothing that was typed.
  const [payWith, isSaving] = useSingleRun(async (choice: Choice) => {
    merge({ savingMethod: 'online' in choice ? choice.online : choice.offline });
    // An offline choice passes an empty object, so no card details go along with it.
    writeCardRecords('online' in choice ? choice : {});
    // Because the mutations have an `onError`, a failure resolves without data instead of
    // throwing. The shopper then stays on this step.
    const { data } = await saveMethod(choice);
    if (data) await advanceTo('checkout_summary', closeSheets);
  });

  const [removeCard] = useRemoveConsumerCardMutation({ onError: showFailure });
  const [onConfirmSavedCardDeletion, isDeleting] = useSingleRun(async () => {
    const tokenCreditCardId = state.savedCard?.id ?? '';
    const { data } = await removeCard({ variables: { storeId, tokenCreditCardId } });
    // The sheet closes whether or not the removal worked; the list and the success message change
    // only if it did.
    closeSheets();
    if (!data) return;
    merge({
      methods: methods && { ...methods, savedCards: methods.savedCards.filter(({ id }) => id !== tokenCreditCardId) },
    });
    showSnackbar(translate('screen.checkout.payment_method.success_delete_saved_card'), 'success');
  });

  // Ignored during a save, so that the sheet of the running payment isn't replaced by another.
  const openSheet = (change: PaymentMethodState) => void (isSaving || merge(change));

  return {
    ...state,
    isSaving,
    isDeleting,
    loadMethods,
    payWith,
    /** A `BottomSheet` also calls `onClose` after `open` has become false, when another sheet may already be open. */
    close: (closed: Sheet) => void (closed === sheet && closeSheets()),
    onConfirmSavedCardDeletion,
    onOpenSavedCardDeleteSheet: (savedCard: SavedCard) => openSheet({ savedCard, sheet: 'deleteSavedCard' }),

    onOnlinePaymentMethodPress: (online: OnlineMethod) => {
      if (online.name === 'credit_card' || online.name === 'debit_card') openSheet({ online, sheet: 'card' });
      else payWith({ online });
    },
    // The order matters: a method that accepts change gets the change sheet even if it also has a
    // message.
    onOfflinePaymentMethodPress: (offline: OfflineMethod) => {
      if (offline.acceptChange) openSheet({ offline, sheet: 'change' });
      else if (offline.message) openSheet({ offline, sheet: 'info' });
      else payWith({ offline });
    },
    // A saved card is paid through the `credit_card` method, whose id is what gets saved. Without
    // that method in the response the card can't be used.
    onOpenSavedCardConfirmSheet: (savedCard: SavedCard) => {
      const online = methods?.online.find(({ name }) => name === 'credit_card');
      if (online) openSheet({ online, savedCard, sheet: 'useSavedCard' });
      else showSnackbar(translate('screen.checkout.payment_method.error_credit_card_not_found'), 'danger');
    },
  };
}
