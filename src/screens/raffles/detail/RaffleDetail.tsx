/*
 * Puts together the detail of one raffle: the provider loads it and holds the state, and the
 * screen inside picks the view to show. The result sheet and the terms sheet sit in the footer,
 * next to the body, so they can open over whichever sub-screen is active. They are mounted for
 * logged-in shoppers only.
 */
import { ListScreen } from '@/components/Screen/ListScreen';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { TermsConditionsBottomSheet } from '@/components/consumer/TermsConditionsBottomSheet/TermsConditionsBottomSheet';
import { useResetKey } from '@/hooks/useResetKey';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ProductsGroupsScreen, ProductsScreen } from '../products/ProductsScreen';
import { Coupons } from './Coupons';
import { DetailsScreen } from './DetailsScreen';
import { RaffleDetailProvider, useRaffleDetail } from './RaffleDetailProvider';
import { ResultSheet } from './ResultSheet';

/**
 * A new key makes React mount the provider afresh, which drops the active sub-screen, the open
 * result and the pending terms.
 */
export const RaffleDetail = () => (
  <RaffleDetailProvider key={useResetKey()}>
    <RaffleDetailScreen />
  </RaffleDetailProvider>
);

function RaffleDetailScreen() {
  const { isLoggedIn } = useConsumer();
  const { raffleDetails, hasTermsToAccept, handleAcceptOptinTerms, handleRejectOptinTerms } = useRaffleDetail();

  return (
    <ListScreen
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        isLoggedIn && (
          <>
            <ResultSheet />
            <TermsConditionsBottomSheet
              content={raffleDetails?.terms}
              hasTermsToAccept={hasTermsToAccept}
              action={handleAcceptOptinTerms}
              rejectAction={handleRejectOptinTerms}
            />
          </>
        )
      }
    >
      <Body />
    </ListScreen>
  );
}

function Body() {
  const { raffleDetails, loading, refetch, activeScreen } = useRaffleDetail();
  // The data is checked before the loading flag, so a raffle that is already there stays visible
  // during a refetch. Without data, a press on TryAgain sets loading and brings the spinner back.
  if (!raffleDetails) return loading ? <Spinner /> : <TryAgain onPress={refetch} />;

  // There is no default case: a new member of SubScreen needs its own case, or nothing is returned
  // for it.
  switch (activeScreen) {
    case 'main':
      return <DetailsScreen raffle={raffleDetails} />;
    case 'lucky_numbers':
      return <Coupons />;
    case 'products':
      return <ProductsScreen />;
    case 'products_groups':
      return <ProductsGroupsScreen />;
  }
}
