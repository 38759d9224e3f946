import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { iconPictures } from '@/resources/images/iconPictures';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { ValueDisclaimer } from '../ValueDisclaimer';

interface SuccessSheetProps {
  open: boolean;
  unitName?: string | null;
  onConfirm: () => void;
}

/** Where and how to use the voucher. Its button is the one way on. */
export function SuccessSheet({ open, unitName, onConfirm }: SuccessSheetProps) {
  const tintColor = useTheme().colors.client.primary.backgroundColor;
  const [goTo, andThen] = translate('screen.voucher_activation.success_sheet.message');

  return (
    <BottomSheetNew open={open} isClosable={false}>
      <Container gap="t4">
        <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t4">
          <Image source={iconPictures.points_ticket} alt="" size={70} resizeMode="contain" style={{ tintColor }} />
          <Text role="heading" flexShrink={1} fontSize="xl" fontWeight="700">
            screen.voucher_activation.success_sheet.title
          </Text>
        </Container>
        <Container alignItems="center">
          <Text raw fontSize="md">
            {goTo}
          </Text>
          {unitName ? (
            <Text raw fontSize="xl" fontWeight="700" textAlign="center">
              {unitName}
            </Text>
          ) : null}
          <Text raw fontSize="md" textAlign="center">
            {andThen}
          </Text>
        </Container>
        <ValueDisclaimer />
        <Button testID="close_success_sheet" variant="primary" onPress={onConfirm}>
          screen.voucher_activation.success_sheet.confirm_button
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
