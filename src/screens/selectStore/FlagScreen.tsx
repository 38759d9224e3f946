import { useState } from 'react';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Screen } from '@/components/Screen/Screen';
import { FlagCard } from './FlagCard';
import { useSelectStore } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function FlagScreen() {
  const { flags = [], isPreviewLoading, onPreviewFlag, onSelectFlag } = useSelectStore();
  const open = useSelectionNavigation();
  const [markedId, setMarkedId] = useState(
    () => selectedFlagIdReactiveVar() ?? flags.find((flag) => flag.default)?.id ?? null,
  );
  const [isChoosing, setIsChoosing] = useState(false);

  const mark = (id: string) => {
    setMarkedId(id);
    onPreviewFlag(id);
  };
  const choose = async () => {
    setIsChoosing(true);
    const next = await onSelectFlag(markedId!);
    setIsChoosing(false);
    if (next) open(next);
  };

  return (
    <Screen
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        <Container width="100%" maxWidth={680} alignSelf="center" px="t6" py="t4">
          <Button
            size="lg"
            testID="button_select_flag"
            accessibilityLabel="Button to select flag and continue"
            disabled={!markedId}
            loading={isPreviewLoading || isChoosing}
            onPress={choose}
          >
            component.button.continue
          </Button>
        </Container>
      }
    >
      <Container role="radiogroup" alignItems="center" gap="t5">
        {flags.map((flag, index) => (
          <FlagCard
            key={flag.id}
            flag={flag}
            index={index}
            isMarked={flag.id === markedId}
            onPress={() => mark(flag.id)}
          />
        ))}
      </Container>
    </Screen>
  );
}
