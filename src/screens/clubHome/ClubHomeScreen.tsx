/*
 * Lays out the club's home as one scrolling page of sections, and hands the sheets that may cover
 * it to `Screen` as a footer. `isBlocked` connects the two: an open `BlockingSheet` sets it
 * through `SetBlockedContext`, and the scroll view then gets the props that hide its content from
 * assistive technology and the keyboard. The sheets are nested in order of priority, with the
 * nearest store innermost. Pulling the page down refetches the queries of the offers, while each
 * section shows its own loading state.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState, type PropsWithChildren } from 'react';
import type { ScrollViewProps } from 'react-native';
import { APP_HIGHLIGHTED_OFFER_QUERY, APP_SALES_HOME_QUERY, APP_SALES_QUERY } from '@/api';
import { refetchActive } from '@/client/operations';
import { Container } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { BelowTheFold } from '@/components/LazySection/BelowTheFold';
import { LazyPage } from '@/components/LazySection/LazySection';
import { PullToRefresh } from '@/components/PullToRefresh/PullToRefresh';
import { Screen } from '@/components/Screen/Screen';
import { useIsStartupOver } from '@/hooks/useIsStartupOver';
import { useTheme } from '@/theme';
import { Emitter } from '@/utils/emitter';
import { column } from './column';
import { CompleteRequiredFields } from './CompleteRequiredFields';
import { Header } from './header/Header';
import { useHeaderColors } from './header/useHeaderColors';
import { ExpandedHighlightView } from './highlights/ExpandedHighlightView';
import { OffersHighlight } from './highlights/OffersHighlight';
import { OffersViewContainer } from './offersBoard/OffersViewContainer';
import { SetBlockedContext } from './BlockingSheet';
import { Shortcuts } from './shortcuts/Shortcuts';
import { UserFormValidation } from './signUpConfirmation/UserFormValidation';
import { SocialMediaContainer } from './socialMedia/SocialMediaContainer';
import { Triggers } from './triggers/Triggers';

/**
 * The loader resolves with the component itself, not with its module, hence the `then`.
 */
const NearestStore = lazyComponent(() =>
  import('./nearestStore/NearestStore').then(({ NearestStore }) => NearestStore),
);

/** The height of the placeholder for the offers. */
const BOARD_HEIGHT = 400;

/** Hides the screen's content from screen readers and the keyboard. */
const inaccessible = {
  inert: true,
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as ScrollViewProps;

/**
 * Until startup is over this returns `false`, which React renders as nothing, so the children
 * aren't even mounted.
 */
const AfterStartup = ({ children }: PropsWithChildren) => useIsStartupOver() && children;

/** The club's home. Each section loads, and fails, on its own. */
export function ClubHomeScreen() {
  const client = useApolloClient();
  const { backgroundDefault } = useTheme().colors;
  // Only the first of the header's colours is needed here: the status bar and the safe area
  // continue the gradient from its top edge.
  const [topColor] = useHeaderColors();
  // The setter goes into the context as it is. React keeps its identity between renders, which
  // matters because the sheet's layout effect depends on it: a new function each time would
  // unblock and block the screen again on every render.
  const [isBlocked, setIsBlocked] = useState(false);

  // Names the three queries behind the offers and highlights; the banners' query isn't among them.
  // The promise is dropped, because nothing here waits for the result.
  const refresh = () =>
    void refetchActive(client, [APP_HIGHLIGHTED_OFFER_QUERY, APP_SALES_QUERY, APP_SALES_HOME_QUERY]);

  // While no sheet is open, `isBlocked && inaccessible` is `false`, and spreading that adds no
  // props. The placeholder's 400 points stand in for the offers until they render.
  return (
    <Screen
      safeAreaBackgroundColor={topColor}
      bgStatusBar={topColor}
      notifyOnScroll
      ScrollViewProps={{
        testID: 'clubHomeScreenScroll',
        contentContainerStyle: { flexGrow: 1, paddingBottom: 80, backgroundColor: backgroundDefault },
        // The spinner disappears at once, because the sections have loading states of their own.
        refreshControl: <PullToRefresh refreshing={false} onRefresh={refresh} />,
        // A section that collapses moves those below it: lazy sections are measured again.
        onContentSizeChange: () => Emitter.emit('onScroll'),
        ...(isBlocked && inaccessible),
      }}
      Footer={
        // One sheet at a time: while one is open, those inside it don't render.
        <SetBlockedContext value={setIsBlocked}>
          <UserFormValidation>
            <CompleteRequiredFields>
              <AfterStartup>
                <NearestStore />
              </AfterStartup>
            </CompleteRequiredFields>
          </UserFormValidation>
        </SetBlockedContext>
      }
    >
      <LazyPage>
        <Header />
        <Container {...column} mt="t8" gap="t8">
          <Shortcuts />
          <Triggers />
          <OffersHighlight />
          <ExpandedHighlightView />
          <BelowTheFold height={BOARD_HEIGHT}>
            <OffersViewContainer />
          </BelowTheFold>
          <SocialMediaContainer />
        </Container>
      </LazyPage>
    </Screen>
  );
}
