/*
 * Renders the end of the tutorial from the state in `useTutorial`, so it has to be below
 * `TutorialProvider`. The first start of an app with both a club and a shop offers two buttons.
 * Otherwise there is one, and `handleFinishTutorial` decides where it leads.
 */
import { Button, type ButtonProps } from '@/components/Button/Button';
import { useColorScheme, useTheme } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { useTutorial } from './TutorialContext';

/**
 * Both texts are translation keys, but they are treated differently: `Action` translates the
 * accessibility label itself and hands the visible label to the button as a key.
 */
interface ActionProps extends Pick<ButtonProps, 'testID' | 'onPress' | 'loading'> {
  label: TranslationKey;
  accessibilityLabel: TranslationKey;
}

function Action({ label, accessibilityLabel, ...props }: ActionProps) {
  const { composition } = useTheme().colors.client;
  // The result may be missing, hence the optional access below; the button then gets no colours
  // from here.
  const colors = useColorScheme().composeClientColors({ colorScheme: composition });
  return (
    <Button
      size="lg"
      my="t3"
      color={colors?.color}
      bgColor={colors?.backgroundColor}
      accessibilityLabel={translate(accessibilityLabel)}
      {...props}
    >
      {label}
    </Button>
  );
}

/** The buttons at the end of the tutorial. */
export function ChooseAction() {
  const { isFirstTime, canChooseStoreType, loadingOnline, ...tutorial } = useTutorial();

  // Only the online button has a loading state, since it may have to fetch the stores before it
  // can leave. The other one saves the choice and navigates at once.
  if (isFirstTime && canChooseStoreType)
    return (
      <>
        <Action
          label="screen.tutorial.buy_online"
          accessibilityLabel="accessibility.screen.tutorial.components.choose_action.buy_online"
          testID="tutorialButtonBuyonline"
          loading={loadingOnline}
          onPress={tutorial.handleBuyOnline}
        />
        <Action
          label="screen.tutorial.physical_store_offers"
          accessibilityLabel="accessibility.screen.tutorial.components.choose_action.see_offers"
          testID="tutorialButtonSeeoffers"
          onPress={tutorial.handleBuyInPlace}
        />
      </>
    );
  // The loading state matters here too: in an app with a shop alone, finishing the first start
  // runs `handleBuyOnline`, which may fetch the stores.
  return (
    <Action
      label={isFirstTime ? 'screen.tutorial.finish_tutorial' : 'screen.tutorial.back_button'}
      accessibilityLabel="accessibility.screen.tutorial.components.choose_action.finish_tutorial"
      testID={isFirstTime ? 'tutorialButtonFinish' : 'tutorialButtonBack'}
      loading={loadingOnline}
      onPress={tutorial.handleFinishTutorial}
    />
  );
}
