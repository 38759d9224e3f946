import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useGetRaffleByIdQuery, useGetUserLuckyNumberQuery } from '@/api';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { ListScreen } from '@/components/Screen/ListScreen';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useWarnOfFailure } from '@/hooks/useWarnOfFailure';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { ProductsGroupsScreen, ProductsHeader, ProductsScreen } from '../products/ProductsScreen';
import { DetailsScreen, type SubScreen } from './DetailsScreen';
import { LuckyNumbers } from './LuckyNumbers';
import { OptinTerms } from './OptinTerms';
import { ResultSheet } from './ResultSheet';
import type { RaffleResult } from './draws';

/** One raffle. Its sub-screens push no route: every way back leads from them to its main view first. */
export function RaffleDetail() {
  const { params, back, navigate } = useNavigator<'raffle_detail'>();
  const { isLoggedIn } = useConsumer();
  const [activeScreen, setActiveScreen] = useState<SubScreen | 'main'>('main');
  const [result, setResult] = useState<RaffleResult>();
  const id = params.id ?? '';
  const asked = { variables: { raffle_id: id }, onError: useWarnOfFailure() };
  const details = useGetRaffleByIdQuery({ ...asked, notifyOnNetworkStatusChange: true });
  const luckyNumbers = useGetUserLuckyNumberQuery({ ...asked, skip: !isLoggedIn });
  const raffle = details.data?.getRaffleById;
  const openRules = () => navigate('raffle_rules', { raffle_id: id });

  useGoBack(() => {
    setResult(undefined);
    if (activeScreen === 'main') back();
    else setActiveScreen('main');
  });

  return (
    <ListScreen
      backgroundColor="white"
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        <>
          <ResultSheet result={result} onClose={() => setResult(undefined)} />
          {raffle && <OptinTerms raffle={raffle} />}
        </>
      }
    >
      {!raffle ? (
        details.loading ? (
          <Spinner />
        ) : (
          <TryAgain onPress={details.refetch} />
        )
      ) : activeScreen === 'main' ? (
        <DetailsScreen raffle={raffle} onOpen={setActiveScreen} onOpenRules={openRules} onResult={setResult} />
      ) : activeScreen === 'lucky_numbers' ? (
        <LuckyNumbers query={luckyNumbers} limit={raffle.max_numbers_per_person} />
      ) : (
        <>
          <ProductsHeader onOpenRules={openRules} />
          {activeScreen === 'products' ? <ProductsScreen raffleId={id} /> : <ProductsGroupsScreen raffleId={id} />}
        </>
      )}
    </ListScreen>
  );
}

const Spinner = () => (
  <ActivityIndicator
    aria-label={translate('accessibility.loading')}
    size="large"
    color={useTheme().colors.client.primary.backgroundColor}
    style={{ flex: 1 }}
  />
);
