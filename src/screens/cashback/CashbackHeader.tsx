/*
 * Turns the login state and the balance query into one status, from which the figures and the
 * button are both derived. For a signed-in shopper, a placeholder stands in while the first
 * response is awaited, and a retry button after a failure. A guest passes by both branches and
 * gets the button without figures.
 */
import { useState } from 'react';
import { useGetUserCashbackQuery } from '@/api';
import { hasFailed, isAwaited } from '@/client/firstLoad';
import { Amount } from '@/components/Amount/Amount';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Header } from '@/components/Header/Header';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ConfirmCancelSheet } from './ConfirmCancelSheet';
import { bottomLine, cashbackStatus, EStatus, shownAmount, topLine, type Balance } from './status';

/** The balance, and the one thing that can be done with it. */
export function CashbackHeader() {
  const { isLoggedIn } = useConsumer();
  // Skipped for guests, so no personal balance is requested before login.
  const query = useGetUserCashbackQuery({ skip: !isLoggedIn });
  const [isConfirming, setIsConfirming] = useState(false);
  const balance = query.data?.getUserCashback;
  // Also computed while the balance is still undefined, but that result isn't shown to a signed-in
  // shopper: the waiting and failure branches come first.
  const status = cashbackStatus(isLoggedIn, balance);

  return (
    <>
      <Header
        title="screen.cashback_main.header.title"
        subtitle={isLoggedIn ? 'screen.cashback_main.header.subtitle' : 'screen.home.description_redirect_to_login'}
        px="t4"
        py="t4"
        gap="t4"
      >
        <Container width="100%" maxWidth={608} alignSelf="center" gap="t3">
          {isLoggedIn && isAwaited(query) ? (
            <Placeholder />
          ) : isLoggedIn && hasFailed(query) ? (
            <TryAgain compact onPress={query.refetch} />
          ) : (
            <>
              {isLoggedIn && <Figures status={status} balance={balance} />}
              <ActionButton status={status} onInactivate={() => setIsConfirming(true)} />
            </>
          )}
        </Container>
      </Header>
      <ConfirmCancelSheet open={isConfirming} onClose={() => setIsConfirming(false)} />
    </>
  );
}

/**
 * The amount takes its colour from the top line, so the two can't differ. The bottom line is
 * optional, and without it no empty row is left. The lock appears only for ACTIVATED_LOCKED.
 */
function Figures({ status, balance }: { status: EStatus; balance: Balance }) {
  const top = topLine(status, balance);
  const bottom = bottomLine(status, balance);
  return (
    <Container alignItems="center" gap="t1/2">
      <Text raw fontSize="xs" fontWeight="600" color={top.color}>
        {top.text}
      </Text>
      <Amount value={shownAmount(balance)} color={top.color}>
        {status === EStatus.ACTIVATED_LOCKED && <AwesomeIcon icon="lock" color="gray.500" />}
      </Amount>
      {bottom && (
        <Text raw fontSize="xs" fontWeight="600" textAlign="center" color={bottom.color}>
          {bottom.text}
        </Text>
      )}
    </Container>
  );
}

/**
 * Returns the one button that fits the status. The switch has no default, so a new status needs
 * its own case here, or nothing is returned for it.
 */
function ActionButton({ status, onInactivate }: { status: EStatus; onInactivate: () => void }) {
  const { navigate, push } = useNavigator();

  switch (status) {
    // The redirecting parameter tells the auth route that the shopper was sent there from another
    // screen.
    case EStatus.NOT_LOGGED_IN:
      return <Button onPress={() => push('auth', { redirecting: true })}>screen.home.button_redirect_to_login</Button>;
    case EStatus.AVAILABLE_TO_ACTIVATE:
      return (
        <Button onPress={() => navigate('cashback_activation')}>
          screen.cashback_main.header.action_button.AVAILABLE_TO_ACTIVATE
        </Button>
      );
    // A press sends no request; it only calls onInactivate, which leaves the next step to the
    // parent.
    case EStatus.ACTIVATED:
      return (
        <Button outline bgColor="danger.color" color="danger.color" onPress={onInactivate}>
          screen.cashback_main.header.action_button.ACTIVATED
        </Button>
      );
    // The button has no onPress and is disabled; the text below it tells the shopper why.
    case EStatus.ACTIVATED_LOCKED:
      return (
        <>
          <Button disabled bg="gray.300" border="1px solid gray.500" color="gray.500">
            screen.cashback_main.header.action_button.ACTIVATED_LOCKED
          </Button>
          <Text fontSize="xs" color="gray.600" textAlign="center">
            screen.cashback_main.header.locked_info
          </Text>
        </>
      );
    // With nothing to activate, the button leads to the club offers, narrowed by cashback: true.
    case EStatus.NO_BALANCE:
      return (
        <Button onPress={() => navigate('club_offers', { type: 'general', cashback: true })}>
          screen.cashback_main.header.action_button.NO_BALANCE
        </Button>
      );
  }
}

/**
 * Follows the loaded layout: three centred bars for the top line, the amount and the bottom line,
 * then a full-width bar for the button. Change it together with Figures and ActionButton, or the
 * content will jump when the balance arrives.
 */
const Placeholder = () => (
  <>
    <Container alignItems="center" gap="t2">
      <Shimmer width={100} height={14} />
      <Shimmer width={160} height={42} />
      <Shimmer width={220} height={14} />
    </Container>
    <Shimmer height={40} style={{ width: '100%', borderRadius: 8 }} />
  </>
);
