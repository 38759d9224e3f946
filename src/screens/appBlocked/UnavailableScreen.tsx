/*
 * Draws a fixed notice with a logo, a title, a subtitle and contacts; only the width of the window
 * changes its layout.
 */
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { SplashLogo } from '@/components/company/SplashLogo/SplashLogo';
import { StoreContactsInForms } from '@/components/company/StoreContactsInForms/StoreContactsInForms';
import { Text } from '@/components/Text/Text';
import { readingColumn } from '@/theme';

/** Shown if neither the club nor the online shop is available. */
export function UnavailableScreen() {
  // Follows the window, for example when it is rotated. A width of 320 gives a logo of at most 160
  // and the smaller title; 360 already gives the larger one.
  const { width } = useWindowDimensions();
  // The title's longest word has to fit on one line.
  const titleSize = width < 360 ? '3xl' : '4xl';
  // With flexGrow the content fills a tall window, yet can still scroll if it is longer.
  return (
    <Screen backgroundColor="white" ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
      <Container flexGrow={1} {...readingColumn} px="t5" pb="t5">
        <SplashLogo maxSize={width / 2} />
        <Text role="heading" fontSize={titleSize} color="black" textAlign="center">
          screen.unavailable.title
        </Text>
        <Text mt="t4" fontSize="lg" textAlign="center">
          screen.unavailable.subtitle
        </Text>
        <StoreContactsInForms />
      </Container>
    </Screen>
  );
}
