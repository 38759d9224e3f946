/*
 * Lets the customer review a voucher, choose a store and confirm the activation. The voucher, the
 * chosen store, the sheets' flags and the request belong to the activation context, and the
 * balance to the points context; the components here display them and pass presses back. The usual
 * path runs from the store field to the store sheet, then to the confirm button and finally to the
 * success sheet.
 */
import type { UnitFragment } from '@/api/types.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Separator } from '@/components/Separator/Separator';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { StoreBottomSheet } from '@/components/stores/StoreBottomSheet/StoreBottomSheet';
import { useResetKey } from '@/hooks/useResetKey';
import { useRedirectToLogin } from '@/hooks/useRedirectToLogin';
import { useToday } from '@/hooks/useToday';
import { device } from '@/platform/device';
import type { FontSize } from '@/theme';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { dateHelper } from '@/utils/dateHelper';
import { formatNumber } from '@/utils/formatNumber';
import { GlobalPointsProvider, useGlobalPoints } from '../GlobalPointsProvider';
import { Voucher } from '../Voucher';
import { SuccessSheet } from './SuccessSheet';
import { useVoucherActivation, VoucherActivationProvider } from './VoucherActivationProvider';

/**
 * A new key makes React mount the activation provider afresh, which drops the state held in it and
 * below it. The points provider is outside the key, so the balance isn't lost with it.
 */
export const VoucherActivation = () => (
  <GlobalPointsProvider>
    <VoucherActivationProvider key={useResetKey()}>
      <VoucherActivationScreen />
    </VoucherActivationProvider>
  </GlobalPointsProvider>
);

function VoucherActivationScreen() {
  useRedirectToLogin();
  const { activatingVoucher: voucher, selectedUnit, ...activation } = useVoucherActivation();
  // Goes through the same `convert` as the last day further down, so that both dates appear in one
  // format.
  const today = dateHelper.convert(useToday());

  // Confirming requires a store, so the button is disabled until one is selected. While the
  // request is being sent, the store field is disabled as well: the choice mustn't change under a
  // request that is already on its way. Both sheets sit in the footer and are shown by flags of
  // the provider, not by being mounted and unmounted.
  return (
    <Screen
      backgroundColor="backgroundDefault"
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        <>
          <StoreBottomSheet
            isClub
            isOpen={activation.showUnitSheet}
            onClose={() => activation.onToggleUnitSheetOpen(false)}
            onChange={activation.onChangeSelectedUnit}
          />
          <SuccessSheet />
        </>
      }
    >
      <Container gap="t5">
        <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t4">
          <Container flex={1} minWidth={150} maxWidth={220}>
            <Voucher voucher={voucher} />
          </Container>
          <Text
            width={150}
            flexShrink={1}
            i18nProps={{ value: currency(voucher.money), points: formatNumber(voucher.points) }}
          >
            screen.voucher_activation.message
          </Text>
        </Container>
        <BalanceCard price={voucher.points} />
        <Container alignItems="center">
          <Text color="gray.700" i18nProps={{ date: today }}>
            screen.voucher_activation.dates.activation
          </Text>
          {voucher.lastDay ? (
            <Text color="gray.700" i18nProps={{ date: dateHelper.convert(voucher.lastDay) }}>
              screen.voucher_activation.dates.expiration
            </Text>
          ) : null}
        </Container>
        <UnitField
          unit={selectedUnit}
          disabled={activation.isSending}
          onPress={() => activation.onToggleUnitSheetOpen(true)}
        />
        <Container flexDirection="row" gap="t3">
          <Button testID="cancel_voucher_activation" flex={1} variant="cancel" onPress={activation.onCancelClick}>
            component.button.cancel
          </Button>
          <Button
            testID="confirm_voucher_activation"
            flex={1}
            variant="primary"
            disabled={!selectedUnit}
            loading={activation.isSending}
            onPress={activation.onConfirmActivation}
          >
            component.button.confirm
          </Button>
        </Container>
      </Container>
    </Screen>
  );
}

/**
 * Works out what remains after the activation: a balance of 500 and a price of 200 leave 300.
 * Unlike the header, it keeps a known balance visible during a refresh and uses placeholders only
 * while there is no total.
 */
function BalanceCard({ price }: { price: number }) {
  const { total, loadingPoints, onRefreshPoints } = useGlobalPoints();
  // The translation is a list, and its order must match the lines below: balance, price,
  // remainder.
  const [balanceLabel, priceLabel, remainderLabel] = translate('screen.voucher_activation.balance_labels');
  // Not loading and still without a total means that the query failed, or was skipped because
  // nobody is logged in.
  if (total === undefined && !loadingPoints) return <TryAgain compact onPress={onRefreshPoints} />;
  // The remainder must stay undefined along with the total. Subtracting from undefined would give
  // NaN, which `BalanceLine` would print as a number instead of showing its placeholder.
  return (
    <Card borderRadius={8} gap="t2">
      <BalanceLine fontSize="md" label={balanceLabel} value={total} />
      <BalanceLine fontSize="md" label={priceLabel} value={price} />
      <Separator color="gray.700" />
      <BalanceLine fontSize="lg" label={remainderLabel} value={total === undefined ? undefined : total - price} />
    </Card>
  );
}

// iOS can't render a dashed border on one side only.
const dashedLine =
  device.os !== 'ios' && ({ borderBottomWidth: 1, borderStyle: 'dashed', borderColor: 'gray.400' } as const);

/**
 * Only an undefined value gives the placeholder; 0 is printed. The flexible container in the
 * middle pushes the value to the right edge. On iOS `dashedLine` is false, and spreading false
 * adds no props, so the gap is simply left blank.
 */
const BalanceLine = ({ fontSize, label, value }: { fontSize: FontSize; label?: string; value?: number }) => (
  <Container flexDirection="row" alignItems="center" gap="t2">
    <Text raw flexShrink={1} fontSize={fontSize} color="gray.700">
      {label}
    </Text>
    <Container flex={1} {...dashedLine} />
    {value === undefined ? (
      <Shimmer width={80} />
    ) : (
      <Text
        raw
        fontSize={fontSize}
        fontWeight="600"
        color="gray.700"
      >{`${formatNumber(value)} ${translate('screen.voucher_activation.points_abbreviated')}`}</Text>
    )}
  </Container>
);

/**
 * The remaining props, `disabled` and `onPress`, go straight to the touchable. The prompt is
 * outside the touchable, so the accessibility label repeats it before the store's name; otherwise
 * a screen reader would announce the field without its purpose. With no store selected, both lines
 * are empty, and the minimum height keeps the field easy to press.
 */
const UnitField = ({ unit, ...props }: { unit?: UnitFragment | null; disabled: boolean; onPress: () => void }) => (
  <Container gap="t2">
    <Text fontWeight="600" textAlign="center">
      screen.voucher_activation.unit_selection.message
    </Text>
    <Touchable
      {...props}
      accessibilityLabel={`${translate('screen.voucher_activation.unit_selection.message')}: ${unit?.name ?? ''}`}
      flexDirection="row"
      alignItems="center"
      gap="t3"
      minHeight={56}
      p="t3"
      bg="white"
      borderRadius={8}
      border="1px solid gray.400"
    >
      <Container flex={1}>
        <Text raw capitalize fontSize="md" fontWeight="700" numberOfLines={1}>
          {unit?.name}
        </Text>
        <Text raw fontSize="xs" color="gray.600" numberOfLines={2}>
          {unit?.address}
        </Text>
      </Container>
      <AwesomeIcon icon="chevron-down" />
    </Touchable>
    <Text fontSize="xs" color="danger.color" textAlign="center">
      screen.voucher_activation.unit_selection.warning
    </Text>
  </Container>
);
