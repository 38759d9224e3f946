/*
 * Lays out one offer from picture to share options. The sections take no props: `OfferProvider`
 * gives them the offer through context, so they must stay inside it. Sharing appears only if the
 * configuration enables it; until there is a configuration, it is left out.
 */
import { Container } from '@/components/Container/Container';
import { OfferProvider, type OfferProps } from '@/components/offers/Offer/OfferProvider';
import { useApp } from '@/state/app/AppContext';
import { ActivateButton } from './ActivateButton';
import { Description } from './Description';
import { Legend } from './Legend';
import { Picture } from './Picture';
import { ShareSection } from './ShareSection';

export function OfferDetails(props: OfferProps) {
  const { configuration } = useApp();
  return (
    <OfferProvider {...props}>
      <Container gap="t6">
        <Picture />
        <Container gap="t4">
          <Description />
          <ActivateButton />
        </Container>
        <Legend />
        {configuration?.enable_link_share && <ShareSection />}
      </Container>
    </OfferProvider>
  );
}
