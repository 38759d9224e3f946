/*
 * Tells shoppers that they need to update, with one button that opens the store address held in
 * the app state. The texts are translation keys, and an empty stretch that grows pushes the button
 * to the bottom of the page.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { readingColumn } from '@/theme';
import { openUrl } from '@/utils/openUrl';

/** Shown if this version of the app is too old for the back end. */
export function UpdateScreen() {
  // Undefined while no update check has supplied an address; the button is shown anyway, but a
  // press then does nothing.
  const storeUrl = useApp().updateCheck?.store_url;
  return (
    <Screen backgroundColor="white" ScrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
      <Container flexGrow={1} {...readingColumn} p={16}>
        <Text role="heading" fontSize="2xl" fontWeight="600" lineHeight={36}>
          screen.update.title
        </Text>
        <Separator mt={8} mb={20} />
        <Text fontSize="md" lineHeight={21}>
          screen.update.message
        </Text>
        <Container flexGrow={1} minHeight={24} />
        <Button testID="update_button" onPress={() => storeUrl && openUrl(storeUrl)}>
          screen.update.button
        </Button>
      </Container>
    </Screen>
  );
}
