import { useTrackUserMutation } from '@/api';
import { afterRush } from '@/client/links/rushLink';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { parseRouteName } from '@/utils/parseRouteName';
import { reportScreen } from './crashReports';
import { EEventName, EVENTS } from './events';
import { screenRecord } from './trackingRecords';
import { useFacebook } from './useFacebook';
import { useMixPanel } from './useMixPanel';

interface Shown {
  screen: string;
  /** The part of a link that led there. */
  path?: string;
}

/** Reports the screens that are seen to the back end, Mixpanel and Facebook. */
export function useScreenReports() {
  const [unit] = useSelectedUnit();
  const [track] = useTrackUserMutation({ onError: () => {} });
  const { sendEventToMixPanel } = useMixPanel();
  const { sendEvent, sendStandardEvent } = useFacebook();

  const tell = (name: string, content = name) => {
    const time = Date.now();
    // The record is made later too: to format the first time in São Paulo's zone takes as long as to draw a screen.
    afterRush(() => void track({ variables: screenRecord(name, time, unit) }));
    sendEvent({ eventName: EVENTS.SCREEN, args: [{ 'Nome da Tela': name }] });
    sendStandardEvent('ViewedContent', { Content: content });
  };

  return {
    reportStart({ screen, path = '' }: Shown) {
      reportScreen(screen);
      sendEventToMixPanel({ eventName: EEventName.APP_OPEN, screen, path });
      tell('Home', 'HOME');
    },
    reportShown({ screen, path = '' }: Shown) {
      reportScreen(screen);
      sendEventToMixPanel({ eventName: EEventName.APP_NAVIGATION, screen, path });
      tell(parseRouteName(screen));
    },
  };
}
