/*
 * Asks for the camera when the barcode icon is pressed, then either opens the scanner or shows a
 * sheet about the missing permission. The request is made again on each press, so a permission
 * granted in the meantime takes effect without any stored state.
 */
import { useState } from 'react';
import { IconButton } from '@/components/IconButton/IconButton';
import { PermissionSheet } from '@/components/search/PermissionSheet/PermissionSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { requestCameraPermission } from '@/platform/camera';
import { translate } from '@/translations';

/** Opens the scanner, if the shopper allows the use of the camera. */
export function BarcodeButton() {
  const { navigate } = useNavigator();
  const [isNoCameraSheetOpen, setIsNoCameraSheetOpen] = useState(false);

  const handleBarcodePress = async () => {
    // A request that fails counts as a refusal: the shopper gets the sheet, and no rejection is
    // left unhandled.
    if (await requestCameraPermission().catch(() => false)) navigate('barcode_scanner');
    else setIsNoCameraSheetOpen(true);
  };

  // The sheet stays mounted next to the button, and `open` alone decides whether it shows.
  return (
    <>
      <IconButton
        testID="barcodeScanner"
        accessibilityLabel={translate('accessibility.component.search_bar.barcode')}
        iconName="barcode"
        iconSize="lg"
        mx="t1"
        onPress={handleBarcodePress}
      />
      <PermissionSheet
        open={isNoCameraSheetOpen}
        testID="camera-permission"
        title="screen.barcode_scanner.inactive_camera"
        message={translate('screen.barcode_scanner.inactive_camera_message')}
        activateLabel="component.button.active"
        onCancel={() => setIsNoCameraSheetOpen(false)}
      />
    </>
  );
}
