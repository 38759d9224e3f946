/*
 * Fits the logo into the header's default height and, if the header has a gradient, adjusts the
 * status bar to the header's dark colours.
 */
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomStatusBar } from '@/components/CustomStatusBar/CustomStatusBar';
import { Image } from '@/components/Image/Image';
import { useApp } from '@/state/app/AppContext';
import { useColorScheme, useTheme } from '@/theme';

/** The retailer's logo as a header's title. */
export function CustomNavbarImageTitle({ imageUrl }: { imageUrl?: string }) {
  const { configuration } = useApp();
  const { top } = useSafeAreaInsets();
  const { colorScheme } = useTheme().components.header;
  const dark = useColorScheme().composeClientColors({ colorScheme, schemeMode: 'dark' });
  // The default height includes the top inset, so that comes off, along with 8 for space: 91 with
  // an inset of 47 leaves 36.
  const height = getDefaultHeaderHeight(useWindowDimensions(), false, top) - top - 8;
  // An empty `imageUrl` also falls back to the configured logo; without either, the image gets no
  // source.
  const uri = imageUrl || configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  return (
    <>
      {configuration?.enable_header_gradient && <CustomStatusBar backgroundColor={dark?.backgroundColor} />}
      <Image alt="" source={uri ? { uri } : undefined} resizeMode="contain" height={height} width={height * 4} />
    </>
  );
}
