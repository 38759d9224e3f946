import { useApolloClient } from '@apollo/client/react';
import { useState, type PropsWithChildren } from 'react';
import type { ScrollViewProps } from 'react-native';
import { APP_HIGHLIGHTED_OFFER_QUERY, APP_SALES_HOME_QUERY, APP_SALES_QUERY } from '@/api';
import { refetchActive } from '@/client/operations';
import { Container } from '@/components/Container/Container';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { BelowFirstWindow } from '@/components/Nearby/BelowFirstWindow';
import { LongPage } from '@/components/Nearby/Nearby';
import { PullToRefresh } from '@/components/PullToRefresh/PullToRefresh';
import { Screen } from '@/components/Screen/Screen';
import { useIsRushOver } from '@/hooks/useIsRushOver';
import { useTheme } from '@/theme';
import { Emitter } from '@/utils/emitter';
import { column } from './column';
import { CompleteRequiredFields } from './CompleteRequiredFields';
import { Header } from './header/Header';
import { useHeaderColors } from './header/useHeaderColors';
import { ExpandedHighlightView } from './highlights/ExpandedHighlightView';
import { OffersHighlight } from './highlights/OffersHighlight';
import { OffersViewContainer } from './offersBoard/OffersViewContainer';
import { HoldContext } from './HoldingSheet';
import { Shortcuts } from './shortcuts/Shortcuts';
import { UserFormValidation } from './signUpConfirmation/UserFormValidation';
import { SocialMediaContainer } from './socialMedia/SocialMediaContainer';
import { Triggers } from './triggers/Triggers';

const NearestStore = deferredPart(() => import('./nearestStore/NearestStore').then(({ NearestStore }) => NearestStore));

/** Of its placeholder. */
const BOARD_HEIGHT = 400;

/** Of screen reader and keyboard. */
const outOfReach = {
  inert: true,
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as ScrollViewProps;

const Later = ({ children }: PropsWithChildren) => useIsRushOver() && children;

/** The first page of the club. Each section asks, waits and fails alone. */
export function ClubHomeScreen() {
  const client = useApolloClient();
  const { backgroundDefault } = useTheme().colors;
  const [topColor] = useHeaderColors();
  const [isHeld, setIsHeld] = useState(false);

  const refresh = () =>
    void refetchActive(client, [APP_HIGHLIGHTED_OFFER_QUERY, APP_SALES_QUERY, APP_SALES_HOME_QUERY]);

  return (
    <Screen
      safeAreaBackgroundColor={topColor}
      bgStatusBar={topColor}
      notifyOnScroll
      ScrollViewProps={{
        testID: 'clubHomeScreenScroll',
        contentContainerStyle: { flexGrow: 1, paddingBottom: 80, backgroundColor: backgroundDefault },
        // Its spinner goes at once: the sections show for themselves that they load.
        refreshControl: <PullToRefresh refreshing={false} onRefresh={refresh} />,
        // A section that closes its gap moves those below it, as scrolling does.
        onContentSizeChange: () => Emitter.emit('onScroll'),
        ...(isHeld && outOfReach),
      }}
      Footer={
        // One sheet at a time: each holds back those inside it while it has something to ask.
        <HoldContext value={setIsHeld}>
          <UserFormValidation>
            <CompleteRequiredFields>
              <Later>
                <NearestStore />
              </Later>
            </CompleteRequiredFields>
          </UserFormValidation>
        </HoldContext>
      }
    >
      <LongPage>
        <Header />
        <Container {...column} mt="t8" gap="t8">
          <Shortcuts />
          <Triggers />
          <OffersHighlight />
          <ExpandedHighlightView />
          <BelowFirstWindow height={BOARD_HEIGHT}>
            <OffersViewContainer />
          </BelowFirstWindow>
          <SocialMediaContainer />
        </Container>
      </LongPage>
    </Screen>
  );
}
