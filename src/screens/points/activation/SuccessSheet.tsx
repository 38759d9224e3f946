/*
 * Confirms that a voucher has been activated and names the store where it's valid. The open flag
 * and the selected store come from the activation context, so the provider decides when it
 * appears. Its button lowers the flag and leaves the activation screen.
 */
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { iconPictures } from '@/resources/images/iconPictures';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { ValueDisclaimer } from '../ValueDisclaimer';
import { useVoucherActivation } from './VoucherActivationProvider';

/** Says where and how to use the voucher. Only its button closes it. */
export function SuccessSheet() {
  const { back } = useNavigator();
  const { showSuccessSheet, onToggleSuccessSheetOpen, selectedUnit } = useVoucherActivation();
  // The tint is passed in a plain `style`, which needs the colour itself and not a theme key as
  // the other props take.
  const tintColor = useTheme().colors.client.primary.backgroundColor;
  // The translation is a list of two parts, which surround the store's name. A translation with
  // its parts in another order would break the sentence.
  const [locationText, usageText] = translate('screen.voucher_activation.success_sheet.message');

  // The flag belongs to the provider and not to the sheet, so it's lowered explicitly before going
  // back. If the points screen lies beneath, it refreshes on regaining focus and can then show the
  // new active voucher.
  const finish = () => {
    onToggleSuccessSheetOpen(false);
    back();
  };

  // The heading is drawn in the content, next to the picture, so the sheet gets its name through
  // `label` instead of `title`.
  return (
    <BottomSheetNew open={showSuccessSheet} isClosable={false} label="screen.voucher_activation.success_sheet.title">
      <ScrollView tabIndex={0}>
        <Container gap="t4">
          <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t4">
            <Image source={iconPictures.points_ticket} alt="" size={70} resizeMode="contain" style={{ tintColor }} />
            <Text role="heading" flexShrink={1} fontSize="xl" fontWeight="700">
              screen.voucher_activation.success_sheet.title
            </Text>
          </Container>
          <Container alignItems="center">
            <Text raw fontSize="md">
              {locationText}
            </Text>
            {selectedUnit?.name ? (
              <Text raw fontSize="xl" fontWeight="700" textAlign="center">
                {selectedUnit.name}
              </Text>
            ) : null}
            <Text raw fontSize="md" textAlign="center">
              {usageText}
            </Text>
          </Container>
          <ValueDisclaimer />
        </Container>
      </ScrollView>
      <Button testID="close_success_sheet" variant="primary" mt="t4" onPress={finish}>
        screen.voucher_activation.success_sheet.confirm_button
      </Button>
    </BottomSheetNew>
  );
}
