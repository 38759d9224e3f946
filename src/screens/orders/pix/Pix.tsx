/*
 * Shows the Pix payment of one order: the code to copy, the total, the steps and a button to say
 * it is paid. The outer component wraps the screen in a provider, and both inner components read
 * the order, the flags and the handlers from it through `usePix`. The screen component picks
 * between a retry view, a not-found view and the payment view, which holds no state of its own.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { OrderNotFound } from '../OrderNotFound';
import { PixProvider, usePix } from './PixProvider';
import { Circle, PixSteps } from './PixSteps';

/**
 * The key ties the provider's state to the order id. When the route's id changes from 12 to 13,
 * say, the provider remounts, so the code, the copied flag and the leave flags of 12 don't carry
 * over to 13.
 */
export const Pix = () => (
  <PixProvider key={useNavigator<'pix'>().params.id}>
    <PixScreen />
  </PixProvider>
);

/**
 * Failure is tested first because both flags can be true: an order that came back null, followed
 * by a failed poll, offers the retry. While the first request runs neither is set, so the payment
 * view appears with placeholders.
 */
function PixScreen() {
  useRedirectToLogin();
  const { isUnknown, hasFailed, retry } = usePix();
  return (
    <Screen
      noScroll={hasFailed || isUnknown}
      backgroundColor="backgroundDefault"
      bgStatusBar="client.primary.backgroundColor"
    >
      {hasFailed ? <TryAgain onPress={retry} /> : isUnknown ? <OrderNotFound /> : <Payment />}
    </Screen>
  );
}

/**
 * `order` and `code` are checked separately: an order without a code ends the placeholder but
 * leaves the copy button disabled. `loading` is also true during a background poll, so the last
 * button shows it then too.
 */
function Payment() {
  const { order, code, loading, codeCopied, onCopyCode, onPaid } = usePix();
  return (
    <>
      <Text raw fontSize="lg" textAlign="center" mb="t4">
        {`${translate('screen.pix.subtitle_1')} **${translate('screen.pix.subtitle_2')}**`}
      </Text>
      <Card gap="t3" borderRadius={8}>
        <Container flexDirection="row" alignItems="center" gap="t3">
          <Circle>
            <AwesomeIcon icon="copy" size="sm" />
          </Circle>
          <Text flex={1} fontSize="md" fontWeight="500">
            screen.pix.input_label
          </Text>
        </Container>
        <Container minHeight={48} justifyContent="center" px="t3" borderRadius={8} bg="gray.100">
          {order ? (
            <Text selectable numberOfLines={1} fontSize="md" testID="pixCode">
              {/* In an array, because `Text` would parse the code's "***" as bold in a lone string. */}
              {[code]}
            </Text>
          ) : (
            <Shimmer style={{ width: '100%' }} />
          )}
        </Container>
        <Container
          flexDirection="row"
          alignItems="center"
          gap="t3"
          p="t3"
          borderRadius={8}
          bg="warning.backgroundColor"
        >
          <AwesomeIcon icon="triangle-exclamation" color="warning.color" />
          <Container flex={1}>
            <Text fontWeight="600" color="warning.color">
              screen.pix.cancel_alert.title
            </Text>
            <Text color="warning.color">screen.pix.cancel_alert.description</Text>
          </Container>
        </Container>
        <Button variant={codeCopied ? 'secondary' : 'primary'} testID="copy" disabled={!code} onPress={onCopyCode}>
          {codeCopied ? 'screen.pix.button_copied' : 'screen.pix.button_default'}
        </Button>
        <Container flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={26}>
          <Text fontSize="md">screen.pix.total</Text>
          {order ? (
            <Text raw fontSize="lg" fontWeight="600">
              {currency(order.orderTotalValue)}
            </Text>
          ) : (
            <Shimmer width={90} height={20} />
          )}
        </Container>
      </Card>
      <PixSteps />
      <Button variant="cancel" color="gray.800" testID="paid" loading={loading} onPress={onPaid}>
        screen.pix.paid
      </Button>
    </>
  );
}
