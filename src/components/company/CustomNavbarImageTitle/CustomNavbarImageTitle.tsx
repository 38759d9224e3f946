/*
 * Sizes a logo to fit the header between its side buttons, and colours the status bar if the
 * header gradient is on. The picture comes from the caller or, failing that, from the app's
 * configuration.
 */
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomStatusBar } from '@/components/CustomStatusBar/CustomStatusBar';
import { Image } from '@/components/Image/Image';
import { useApp } from '@/state/app/AppContext';
import { useColorScheme, useTheme } from '@/theme';

/** The width of the back button with its margin. The title leaves that much free on both sides. */
const BUTTON_WIDTH = 104;

/** The retailer's logo as a header's title. */
export function CustomNavbarImageTitle({ imageUrl }: { imageUrl?: string }) {
  const { configuration } = useApp();
  const { top } = useSafeAreaInsets();
  const { colorScheme } = useTheme().components.header;
  const darkColors = useColorScheme().composeClientColors({ colorScheme, schemeMode: 'dark' });
  const window = useWindowDimensions();
  // The default height includes the top inset. With 103 in all and an inset of 59, 36 is left
  // after taking off 8; a window 390 wide then gives a width of min(144, 182) = 144.
  const height = getDefaultHeaderHeight(window, false, top) - top - 8;
  // An empty imageUrl also falls back to the configuration.
  const uri = imageUrl || configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  return (
    <>
      {configuration?.enable_header_gradient && <CustomStatusBar backgroundColor={darkColors?.backgroundColor} />}
      <Image
        alt=""
        source={uri ? { uri } : undefined}
        resizeMode="contain"
        height={height}
        width={Math.min(height * 4, window.width - 2 * BUTTON_WIDTH)}
      />
    </>
  );
}
