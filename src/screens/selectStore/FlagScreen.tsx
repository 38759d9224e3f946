/*
 * Lists the retailer's flags as a radio group with a continue button in the footer. Pressing a
 * card only marks it in the shared context; the button then hands the marked flag to
 * `onSelectFlag` and opens the list whose route comes back.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useApp } from '@/state/app/AppContext';
import { FlagCard } from './FlagCard';
import { useSelectStore } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function FlagScreen() {
  const { flags = [], markedFlagId, onMarkFlag, onSelectFlag } = useSelectStore();
  const { isLoadingConfigs } = useApp();
  const open = useSelectionNavigation();
  const [choose, isChoosing] = useSingleRun(async () => {
    // The assertion holds because the button is disabled as long as no flag is marked.
    const next = await onSelectFlag(markedFlagId!);
    // No route means that the context has already completed the selection and left, was closed
    // meanwhile, or has reported an error; in each case there's no list to open.
    if (next) open(next);
  });

  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        <Container width="100%" maxWidth={680} alignSelf="center" px="t6" py="t4">
          <Button
            size="lg"
            testID="button_select_flag"
            accessibilityLabel="Button to select flag and continue"
            disabled={!markedFlagId}
            loading={isLoadingConfigs || isChoosing}
            onPress={choose}
          >
            component.button.continue
          </Button>
        </Container>
      }
    >
      <Container role="radiogroup" gap="t5">
        {flags.map((flag, index) => (
          <FlagCard
            key={flag.id}
            flag={flag}
            index={index}
            isMarked={flag.id === markedFlagId}
            onPress={() => onMarkFlag(flag.id)}
          />
        ))}
      </Container>
    </Screen>
  );
}
