/*
 * Shows the points balance at the top of a points screen, or an invitation to log in for a guest.
 * The balance comes from `useGlobalPoints`, so a `GlobalPointsProvider` must be above it. While
 * points load, placeholders take the place of the numbers, and a failed first load gives a retry
 * button instead of a balance.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { innerColumn } from '@/theme';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { formatNumber } from '@/utils/formatNumber';
import { useGlobalPoints } from './GlobalPointsProvider';

interface HeaderProps {
  /** For the main screen: adds a link to the history, and the title of the vouchers below. */
  main?: boolean;
}

/**
 * Decides between guest and customer before `Balance` is mounted. The points query is skipped for
 * a guest, which leaves the total undefined without loading, and `Balance` would take that for a
 * failure.
 */
export function Header({ main = false }: HeaderProps) {
  const { isLoggedIn } = useConsumer();
  return (
    <Container>
      {isLoggedIn ? (
        <Balance main={main} />
      ) : (
        <Container bg="white" px="t4" pt="t2" pb="t4">
          <Container {...innerColumn}>
            <NotLoggedIn type="widget" showInCard={false} />
          </Container>
        </Container>
      )}
      {main && (
        <Text role="heading" py="t4" fontSize="lg" fontWeight="700" textAlign="center">
          screen.points_main.header.vouchers_title
        </Text>
      )}
    </Container>
  );
}

const color = 'client.primary.color';

/**
 * Stands in for the two lines of a loaded balance: the large total and the smaller time of its
 * last update.
 */
const ShimmerHeader = () => (
  <>
    <Shimmer width={120} height={35} />
    <Shimmer width={200} height={18} delay={LAG} />
  </>
);

function Balance({ main }: HeaderProps) {
  const { total, updatedAt, loadingPoints, onRefreshPoints } = useGlobalPoints();
  const { push } = useNavigator();
  // The total is undefined until an answer has arrived, so undefined without loading means that
  // the query failed. A balance of 0 is a real value and passes on to the normal header.
  if (total === undefined && !loadingPoints)
    return (
      <Container bg="white">
        <TryAgain compact onPress={onRefreshPoints} />
      </Container>
    );

  // A refresh also sets `loadingPoints`, so the placeholders return then, and the minimum height
  // limits how much the header jumps. Past the check above, `total ?? 0` has a number whenever
  // it's rendered; the fallback just satisfies the type.
  return (
    <Container bg="client.primary.backgroundColor" alignItems="center" px="t4" pt="t3" pb={main ? 't1' : 't4'}>
      <Text fontSize="md" color={color}>
        screen.points_main.header.title
      </Text>
      <Container minHeight={60} alignItems="center" justifyContent="center" gap="t1">
        {loadingPoints ? (
          <ShimmerHeader />
        ) : (
          <>
            <Text fontSize="4xl" fontWeight="700" color={color} i18nProps={{ points: formatNumber(total ?? 0) }}>
              screen.points_main.header.points
            </Text>
            {updatedAt ? (
              <Text
                fontSize="xs"
                color={color}
                i18nProps={{ date: dateHelper.formatFromString(updatedAt, 'dd/MM/yyyy - HH:mm') }}
              >
                screen.points_main.header.last_update
              </Text>
            ) : null}
          </>
        )}
      </Container>
      {main && (
        <Touchable
          accessibilityLabel={translate('screen.points_main.header.history_button')}
          flexDirection="row"
          alignItems="center"
          gap="t2"
          minHeight={44}
          onPress={() => push('points_history')}
        >
          <Text fontWeight="600" color={color} textDecoration="underline">
            screen.points_main.header.history_button
          </Text>
          <AwesomeIcon icon="chevron-right" size="xs" color={color} />
        </Touchable>
      )}
    </Container>
  );
}
