/*
 * Shows the voucher that is currently active, with its store and dates, in place of the list of
 * offers. The voucher comes from the points context, and the cancel button merely sets the flag
 * there that opens `ConfirmCancelSheet`; the request itself starts in that sheet. The store's name
 * is rendered by a small component that the sheet reuses.
 */
import { Button } from '@/components/Button/Button';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { dateHelper } from '@/utils/dateHelper';
import { usePoints } from './PointsProvider';
import { ValueDisclaimer } from './ValueDisclaimer';
import { Voucher } from './Voucher';

export function ActiveVoucher() {
  const { activeVoucher: voucher, onToggleConfirmCancelSheetOpen } = usePoints();
  if (!voucher) return null;

  // The two dates are formatted differently on purpose: `convert` keeps the calendar day of the
  // expiry whatever the time zone, while `formatFromString` shows the moment of activation in the
  // device's zone. Swapping them could move the expiry to the day before.
  return (
    <Card borderRadius={8} gap="t3">
      <Container alignItems="center">
        <Text role="heading" fontSize="lg" fontWeight="700" color="client.primary.backgroundColor">
          screen.points_main.active_voucher.title
        </Text>
        <Text color="gray.600" textAlign="center">
          screen.points_main.active_voucher.subtitle
        </Text>
      </Container>
      <Voucher voucher={voucher} bgColor="white" />
      <Container alignItems="center">
        <Text color="gray.600">screen.points_main.active_voucher.store_valid</Text>
        <UnitName name={voucher.unit?.name} />
        {voucher.expires_at ? (
          <Text color="gray.600" i18nProps={{ date: dateHelper.convert(voucher.expires_at) }}>
            screen.points_main.active_voucher.expiration
          </Text>
        ) : null}
      </Container>
      <ValueDisclaimer />
      <Text
        fontSize="xs"
        color="gray.600"
        textAlign="center"
        i18nProps={{ date: dateHelper.formatFromString(voucher.activated_at, 'dd/MM/yyyy HH:mm:ss') }}
      >
        screen.points_main.active_voucher.active_at
      </Text>
      <Button testID="cancel_voucher_button" variant="cancel" onPress={() => onToggleConfirmCancelSheetOpen(true)}>
        screen.points_main.active_voucher.cancel_button
      </Button>
    </Card>
  );
}

/**
 * The name is data and not a translation key, hence `raw`. A null or empty name leaves no blank
 * line.
 */
export const UnitName = ({ name }: { name?: string | null }) =>
  name ? (
    <Text raw capitalize fontSize="lg" fontWeight="700" textAlign="center">
      {name}
    </Text>
  ) : null;
