import { Container } from '@/components/Container/Container';
import { Gradient } from '@/components/Gradient/Gradient';
import { Logo } from '@/components/company/Logo/Logo';
import { column } from '../column';
import { ExpandedBanners } from './ExpandedBanners';
import { RedirectToLogin } from './RedirectToLogin';
import { UnitSelector } from './UnitSelector';
import { useHeaderColors } from './useHeaderColors';

// The colour fades only behind the banners: the texts above need it in full to be readable.
const stops = [0, 0.6, 0.8, 1] as const;

/** The retailer's logo, the login prompt, the selected unit and the banners. */
export function Header() {
  const colors = useHeaderColors();
  return (
    <Gradient colors={colors} locations={colors.length === stops.length ? stops : undefined}>
      <Container {...column}>
        <Logo transparent />
        <RedirectToLogin />
        <UnitSelector />
        <ExpandedBanners />
      </Container>
    </Gradient>
  );
}
