import { useTrackUserMutation } from '@/api';
import { afterStartup } from '@/client/links/startupLink';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { parseRouteName } from '@/utils/parseRouteName';
import { setCurrentScreen } from './crashReports';
import { EEventName, EVENTS } from './events';
import { screenRecord } from './trackingRecords';
import { useFacebook } from './useFacebook';
import { useMixPanel } from './useMixPanel';

interface ScreenReport {
  screen: string;
  /** The path of the link that opened the screen. */
  path?: string;
}

/** Reports each screen that the shopper opens to the back end, Mixpanel and Facebook. */
export function useScreenReports() {
  const [unit] = useSelectedUnit();
  const [track] = useTrackUserMutation({ onError: () => {} });
  const { sendEventToMixPanel } = useMixPanel();
  const { sendEvent, sendStandardEvent } = useFacebook();

  const report = (name: string, content = name) => {
    const time = Date.now();
    // Creating the record waits too: the first formatting in São Paulo's time zone takes as long as rendering a screen.
    afterStartup(() => void track({ variables: screenRecord(name, time, unit) }));
    sendEvent({ eventName: EVENTS.SCREEN, args: [{ 'Nome da Tela': name }] });
    sendStandardEvent('ViewedContent', { Content: content });
  };

  return {
    reportStart({ screen, path = '' }: ScreenReport) {
      setCurrentScreen(screen);
      sendEventToMixPanel({ eventName: EEventName.APP_OPEN, screen, path });
      report('Home', 'HOME');
    },
    reportNavigation({ screen, path = '' }: ScreenReport) {
      setCurrentScreen(screen);
      sendEventToMixPanel({ eventName: EEventName.APP_NAVIGATION, screen, path });
      report(parseRouteName(screen));
    },
  };
}
