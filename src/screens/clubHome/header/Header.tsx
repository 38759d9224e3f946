import { Container } from '@/components/Container/Container';
import { Gradient } from '@/components/Gradient/Gradient';
import { Logo } from '@/components/company/Logo/Logo';
import { column } from '../column';
import { ExpandedBanners } from './ExpandedBanners';
import { RedirectToLogin } from './RedirectToLogin';
import { UnitSelector } from './UnitSelector';
import { useHeaderColors } from './useHeaderColors';

// The colour fades only behind the banners: the texts above need all of it to be readable.
const places = [0, 0.6, 0.8, 1] as const;

/** Whose club it is, of which store, and what is new there. */
export function Header() {
  const colors = useHeaderColors();
  return (
    <Gradient colors={colors} locations={colors.length === places.length ? places : undefined}>
      <Container {...column}>
        <Logo transparent />
        <RedirectToLogin />
        <UnitSelector />
        <ExpandedBanners />
      </Container>
    </Gradient>
  );
}
