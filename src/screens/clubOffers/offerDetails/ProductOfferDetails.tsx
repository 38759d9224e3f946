/*
 * Opens the offer named by the `id` parameter and picks what to show: the offer, a spinner, a
 * retry or the not-found screen. `useShownOffer` merges the copy cached by a list with the details
 * query, so an offer known from a list appears without waiting. Once the details arrive, they
 * alone decide.
 */
import { APP_SALE_FRAGMENT, useAppSaleDetailsQuery } from '@/api';
import { isInitialLoading, retryOf } from '@/client/queryProgress';
import { useCachedRecord } from '@/client/useCachedRecord';
import { Screen } from '@/components/Screen/Screen';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useHeaderScheme } from '@/theme';
import { NotFound } from './NotFound';
import { OfferDetails } from './OfferDetails';

export function ProductOfferDetails() {
  const { id = '' } = useNavigator<'offers_product_details'>().params;
  const { offer, isLoading, retry } = useShownOffer(id);
  const header = useHeaderScheme();
  // Spinner and error are centred on the screen.
  const isWaitingOrFailed = !offer && (isLoading || Boolean(retry));

  // The order of the branches counts: an offer on hand hides both the spinner and a failed
  // request. The `key` remounts the details when the id changes, so no component state passes from
  // one offer to another.
  return (
    <Screen
      noScroll={isWaitingOrFailed}
      wrapSafeArea={false}
      backgroundColor="white"
      bgStatusBar={header.backgroundColor}
    >
      {offer ? (
        <OfferDetails key={id} item={offer} />
      ) : isLoading ? (
        <Spinner />
      ) : retry ? (
        <TryAgain onPress={retry} />
      ) : (
        <NotFound />
      )}
    </Screen>
  );
}

/** Returns the offer as cached by a list until its details arrive: only they say whether the selected unit has it. */
function useShownOffer(id: string) {
  const [unit] = useSelectedUnit();
  const listed = useCachedRecord(APP_SALE_FRAGMENT, { __typename: 'AppSale', id });
  const query = useAppSaleDetailsQuery({ variables: { appSaleId: id } });
  const { data } = query;
  // Undefined if the details hold no offer, which then counts as not in the unit: the result is
  // null, even with a cached copy.
  const isInUnit = data?.appSale?.units?.some((each) => each?._id === unit?._id);
  return {
    offer: data ? (isInUnit ? data.appSale : null) : listed,
    isLoading: isInitialLoading(query),
    retry: retryOf(query),
  };
}
