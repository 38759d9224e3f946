/*
 * Shows the full rules of a raffle as a PDF, from the URL in the route's params. A URL that isn't
 * a web address ends at a notice, and a viewer that reports an error gives way to a retry button.
 * Where the platform's viewer needs it, a link opens the same URL outside.
 */
import { useState } from 'react';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { SafeAreaView } from '@/components/SafeAreaView/SafeAreaView';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { pdf } from '@/platform/pdf';
import { translate } from '@/translations';
import { openUrl } from '@/utils/openUrl';
import { TextLink } from '../TextLink';

export function RaffleRulesWebView() {
  useModalHeader();
  const { url = '' } = useNavigator<'raffle_rules_web_view'>().params;
  const [hasFailed, setHasFailed] = useState(false);

  // The PDF viewers would also open local files, and a browser would run a `javascript:` URL.
  if (!/^https?:\/\//i.test(url))
    return (
      <NegativeScreen iconProps={{ icon: 'file-pdf', size: '8xl' }} subtitle="screen.raffle.web_view.unavailable" />
    );
  // The failed viewer is unmounted here, so the retry mounts a new one, which loads the file
  // again.
  if (hasFailed) return <TryAgain onPress={() => setHasFailed(false)} />;

  return (
    <SafeAreaView>
      <pdf.View url={url} title={translate('screen.raffle.web_view.title')} onError={() => setHasFailed(true)} />
      {pdf.needsLink && <TextLink onPress={() => void openUrl(url)}>screen.raffle.web_view.open_outside</TextLink>}
    </SafeAreaView>
  );
}
