/*
 * Loads one raffle and the shopper's numbers in it, and holds the state its sub-screens share: the
 * active view, the prize result and whether the terms must be shown. The raffle's response decides
 * about the terms, and accepting or rejecting them clears that flag before anything else happens.
 * Views change this state through the returned handlers, so navigation and Back work from one
 * place.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useAcceptRaffleOptinMutation, useGetRaffleByIdQuery, useGetUserLuckyNumberQuery } from '@/api';
import type { RaffleFragment } from '@/api/types.generated';
import { deviceId } from '@/client/deviceId';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { listStates } from '@/components/List/queryStates';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';
import type { RaffleResult } from './draws';

type SubScreen = 'main' | 'lucky_numbers' | 'products' | 'products_groups';

/**
 * A raffle that hasn't loaded, or one without terms, asks for nothing. A missing acceptance flag
 * counts as not accepted.
 */
const hasOptinTermsToAccept = (raffle?: RaffleFragment | null) => Boolean(raffle?.terms) && !raffle?.is_optin_accepted;

/** Provides one raffle. Its sub-screens aren't routes, so Back first returns from them to the main view. */
function useOneRaffle() {
  const { params, back, navigate } = useNavigator<'raffle_detail'>();
  const { isLoggedIn } = useConsumer();
  const { showUnexpectedWarning } = useSnackBar();
  const [activeScreen, setActiveScreen] = useState<SubScreen>('main');
  const [raffleResult, setRaffleResult] = useState<RaffleResult | null>(null);
  const [showTerms, setShowTerms] = useState(false);
  const raffleId = params.id ?? '';
  const queryOptions = { variables: { raffle_id: raffleId }, onError: showUnexpectedWarning };
  // Reporting network changes lets loading turn true again during a refetch, which the spinner
  // after a retry depends on.
  const { data, loading, refetch } = useGetRaffleByIdQuery({
    ...queryOptions,
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ getRaffleById }) => setShowTerms(Boolean(isLoggedIn) && hasOptinTermsToAccept(getRaffleById)),
  });
  const numbers = useGetUserLuckyNumberQuery({ ...queryOptions, skip: !isLoggedIn });
  const [accept] = useAcceptRaffleOptinMutation({ onError: showUnexpectedWarning });

  // A guest's response doesn't say whether the shopper who has just logged in accepted the terms before.
  const wasLoggedIn = useRef(isLoggedIn);
  // The ref starts with the login state at mount, so a shopper who arrives logged in causes no
  // second request. It follows a logout too, so the next login refetches again.
  useEffect(() => {
    if (isLoggedIn && !wasLoggedIn.current) void refetch();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn, refetch]);

  // Back also clears the prize result, which closes its sheet. On a sub-screen it then shows the
  // main view, and from there it leaves the raffle.
  useGoBack(() => {
    setRaffleResult(null);
    if (activeScreen === 'main') back();
    else setActiveScreen('main');
  });

  return {
    raffleId,
    raffleDetails: data?.getRaffleById,
    loading,
    refetch,
    luckyNumbers: numbers.data?.getUserLuckyNumbers.filter((entry) => entry !== null) ?? [],
    luckyNumbersStates: listStates(numbers),
    activeScreen,
    onChangeActiveScreen: (screen: SubScreen | 'rules') =>
      screen === 'rules' ? navigate('raffle_rules', { raffle_id: raffleId }) : setActiveScreen(screen),
    raffleResult,
    showResultSheet: raffleResult !== null,
    // The result doubles as the open flag: opening without a result stores null, so the sheet
    // stays closed instead of appearing without content.
    onToggleResultSheetOpen: (open: boolean, result?: RaffleResult) => setRaffleResult((open && result) || null),
    hasTermsToAccept: Boolean(isLoggedIn) && showTerms,
    // The sheet closes without waiting for the server. A failed request shows a warning through
    // onError.
    handleAcceptOptinTerms() {
      setShowTerms(false);
      void accept({ variables: { raffleId, imei: deviceId() } });
    },
    /** Rejecting the terms closes the raffle. */
    handleRejectOptinTerms() {
      setShowTerms(false);
      // The value of showTerms is the one from the render that created this handler, so the line
      // above doesn't change it. After an acceptance, a handler from a later render finds false
      // and doesn't leave the raffle.
      if (showTerms) back();
    },
  };
}

export const [RaffleDetailContext, useRaffleDetail] =
  requiredContext<ReturnType<typeof useOneRaffle>>('RaffleDetailProvider');

export const RaffleDetailProvider = ({ children }: { children: ReactNode }) => (
  <RaffleDetailContext value={useOneRaffle()}>{children}</RaffleDetailContext>
);
