/*
 * Supplies the tutorial with the campaign's figures and remembers in the local cache that it was
 * completed.
 */
import { useState, type ReactNode } from 'react';
import { cacheAccess } from '@/client/cache';
import { TUTORIAL_POINTS_DONE_QUERY } from '@/client/local/documents';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { useNavigator } from '@/hooks/useNavigator';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { requiredContext } from '@/utils/requiredContext';

/** Provides the figures of the retailer's points campaign. On the first visit, going back is disabled. */
function useTutorial() {
  const { back } = useNavigator();
  // The configuration may be missing, for example offline. The rate then falls back to 0 and the
  // scale of the duration to years, while the amount stays undefined.
  const { rate, end_date, duration } = useApp().configuration?.points ?? {};
  // Read once, so that the screen doesn't change while it closes.
  const [tutorialPointsDone] = useState(() => cacheAccess.readQuery(TUTORIAL_POINTS_DONE_QUERY)?.tutorialPointsDone);
  // While the tutorial isn't done there is no back button, so the shopper leaves through
  // handleDoneTutorial.
  useGoBack(back, { hideBackButton: !tutorialPointsDone });

  return {
    valuePoint: rate ?? 0,
    amount: duration?.amount,
    metricPoint: translate(`screen.points_tutorial.metrics.${duration?.scale ?? 'YEAR'}`),
    datePoint: dateHelper.convert(end_date),
    tutorialPointsDone,
    // The flag is written before going back, so it is already set when the screen below returns.
    // The value read at the start stays as it was, and the button doesn't vanish during the
    // transition.
    handleDoneTutorial() {
      cacheAccess.writeQuery(TUTORIAL_POINTS_DONE_QUERY, { tutorialPointsDone: true });
      back();
    },
  };
}

export const [PointsTutorialContext, usePointsTutorial] =
  requiredContext<ReturnType<typeof useTutorial>>('PointsTutorialProvider');

export const PointsTutorialProvider = ({ children }: { children: ReactNode }) => (
  <PointsTutorialContext value={useTutorial()}>{children}</PointsTutorialContext>
);
