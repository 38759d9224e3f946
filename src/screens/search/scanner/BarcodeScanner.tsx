/*
 * Shows the camera with a dimmed overlay, and lets the shopper type a code instead. A code from
 * the camera goes to onScan in BarcodeScannerProvider, which looks it up and then navigates or
 * shows a message. The provider also holds which sheet is open: the header's button and the one at
 * the bottom set it through showSheet, and the two sheets read it.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { Screen } from '@/components/Screen/Screen';
import { Scanner } from '@/platform/scanner';
import { readingColumn } from '@/theme';
import { translate } from '@/translations';
import { BarcodeScannerProvider, useBarcodeScanner } from './BarcodeScannerProvider';
import { BarcodeSheet, InfoSheet } from './sheets';

export const BarcodeScanner = () => (
  <BarcodeScannerProvider>
    <BarcodeScannerScreen />
  </BarcodeScannerProvider>
);

function BarcodeScannerScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { bottom } = useUncoveredInsets();
  const { isLookingUp, onScan, showSheet } = useBarcodeScanner();

  // A layout effect sets the button before the screen is painted, so the header doesn't first
  // appear without it. Since showSheet is a state setter with a fixed identity, the renders during
  // a look-up don't set the options again.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <IconButton
          testID="info"
          accessibilityLabel={translate('accessibility.screen.barcode_scanner.info')}
          iconName="circle-info"
          iconColor="client.primary.color"
          style={headerButtonInset}
          onPress={() => showSheet('info')}
        />
      ),
    });
  }, [navigation, showSheet]);

  // The camera is mounted only while the screen has focus, because a scanner in a tab stays
  // mounted behind other screens. The overlay comes before the button and the sheets so that they
  // are drawn on top of its dimming. Its clearance applies above and below, which keeps the window
  // centred: with a bottom inset of 34 it is 34 + 88 = 122, so an area 500 high leaves the window
  // 500 - 244 = 256 instead of its full 300.
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      backgroundColor="danger.color"
      bgStatusBar="client.primary.backgroundColor"
    >
      {isFocused && <Scanner onCode={onScan} />}
      <ScanOverlay isBusy={isLookingUp} clearance={bottom + BUTTON_SPACE} />
      <Container mt="auto" px="t10" pb={bottom + 24} {...readingColumn}>
        <Button testID="manualType" onPress={() => showSheet('manual')}>
          screen.barcode_scanner.manual_type
        </Button>
      </Container>
      <InfoSheet />
      <BarcodeSheet />
    </Screen>
  );
}

/** The room for the button: on a short screen, the scan window shrinks to stay above it. */
const BUTTON_SPACE = 88;

/** The width of the border around the scan window, enough to cover the rest of the screen. */
const BORDER = 1200;

/**
 * Dims everything except the scan window. It's a huge border around that window, because only a border has rounded
 * inner corners.
 */
const ScanOverlay = ({ isBusy, clearance }: { isBusy: boolean; clearance: number }) => (
  <Container
    style={StyleSheet.absoluteFill}
    overflow="hidden"
    alignItems="center"
    justifyContent="center"
    px="t10"
    py={clearance}
  >
    <Container width="100%" maxWidth={560} height={300} flexShrink={1} justifyContent="center">
      <Container
        position="absolute"
        top={-BORDER}
        bottom={-BORDER}
        left={-BORDER}
        right={-BORDER}
        style={{ borderWidth: BORDER, borderRadius: BORDER + 16, borderColor: 'rgba(49, 49, 49, 0.9)' }}
      />
      {isBusy ? (
        <ActivityIndicator
          testID="lookingUp"
          aria-label={translate('accessibility.loading')}
          size="large"
          color="white"
        />
      ) : (
        <Container height={1} bg="#ff0000" />
      )}
    </Container>
  </Container>
);
