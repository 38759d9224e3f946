/*
 * Shows the cashback balance and a single button whose text, look and target depend on the status.
 * The balance query feeds the status, and the status feeds both the figures and the button's
 * props. Deactivation isn't sent from here: the button opens the confirmation sheet through the
 * context shared with CashbackProvider.
 */
import { useGetUserCashbackQuery } from '@/api';
import { hasFailed, isInitialLoading } from '@/client/queryProgress';
import { Amount } from '@/components/Amount/Amount';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button, type ButtonProps } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Header as TitledBlock } from '@/components/Header/Header';
import { Shimmer as Bar } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { innerColumn } from '@/theme';
import { useCashback } from './CashbackContext';
import { bottomText, EStatus, shownAmount, useCashbackStatus, useTopTextProps, type Balance } from './status';

/** The balance, with the one action that its status allows. */
export function Header() {
  const { isLoggedIn } = useConsumer();
  // For a guest the query is skipped, so it is neither loading nor failed, and the login button is
  // shown at once.
  const query = useGetUserCashbackQuery({ skip: !isLoggedIn });
  const balance = query.data?.getUserCashback;
  const status = useCashbackStatus(balance);
  // Called before the loading and failure branches, because it uses hooks and these must run in
  // the same order on every render.
  const action = useActionButtonProps(status);

  return (
    <TitledBlock
      title="screen.cashback_main.header.title"
      subtitle={isLoggedIn ? 'screen.cashback_main.header.subtitle' : 'screen.home.description_redirect_to_login'}
      px="t4"
      py="t4"
      gap="t4"
    >
      <Container {...innerColumn} gap="t3">
        {isInitialLoading(query) ? (
          <Shimmer />
        ) : hasFailed(query) ? (
          <TryAgain compact onPress={query.refetch} />
        ) : (
          <>
            {isLoggedIn && <BalanceAmount status={status} balance={balance} />}
            <Button {...action} />
            {status === EStatus.ACTIVATED_LOCKED && (
              <Text fontSize="xs" color="gray.600" textAlign="center">
                screen.cashback_main.header.locked_info
              </Text>
            )}
          </>
        )}
      </Container>
    </TitledBlock>
  );
}

/**
 * The amount takes its colour from the top text, so both change together with the status.
 */
function BalanceAmount({ status, balance }: { status: EStatus; balance: Balance }) {
  // These props are spread last on the Text, so they win over the size and weight set before them.
  const top = useTopTextProps(status, balance);
  const bottom = bottomText(status, balance);
  return (
    <Container alignItems="center" gap="t1/2">
      <Text fontSize="xs" fontWeight="600" {...top} />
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
 * Returns props instead of an element, so the header keeps one Button mounted while the status
 * changes. The switch has no default: a new status needs a case here.
 */
function useActionButtonProps(status: EStatus): ButtonProps {
  const { navigate, push } = useNavigator();
  const { toggleShowConfirmCancelSheet } = useCashback();
  // The status's value is the last part of the translation key, so a renamed or added value needs
  // a matching translation.
  const children = `screen.cashback_main.header.action_button.${status}`;

  switch (status) {
    case EStatus.NOT_LOGGED_IN:
      // The guest's text has a key of its own, outside the pattern above.
      return { children: 'screen.home.button_redirect_to_login', onPress: () => push('auth', { redirecting: true }) };
    case EStatus.AVAILABLE_TO_ACTIVATE:
      return { children, onPress: () => navigate('cashback_activation') };
    case EStatus.ACTIVATED:
      return {
        children,
        outline: true,
        bgColor: 'danger.color',
        color: 'danger.color',
        // Passes true explicitly, so a repeated press can't close the sheet again.
        onPress: () => toggleShowConfirmCancelSheet(true),
      };
    // Has no onPress; the header adds the explaining text under the button for this status.
    case EStatus.ACTIVATED_LOCKED:
      return { children, disabled: true, bg: 'gray.300', border: '1px solid gray.500', color: 'gray.500' };
    case EStatus.NO_BALANCE:
      return { children, onPress: () => navigate('club_offers', { type: 'general', cashback: true }) };
  }
}

/**
 * Three centred bars match BalanceAmount's two texts and amount, and the full-width one matches
 * the button. Keep them in step, so that the layout moves little when the balance arrives.
 */
const Shimmer = () => (
  <>
    <Container alignItems="center" gap="t2">
      <Bar width={100} height={14} />
      <Bar width={160} height={42} />
      <Bar width={220} height={14} />
    </Container>
    <Bar height={40} style={{ width: '100%', borderRadius: 8 }} />
  </>
);
