import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { NotificationIcon } from '@/components/company/NotificationIcon/NotificationIcon';
import { useApp } from '@/state/app/AppContext';
import { useTheme } from '@/theme';

/** The retailer's logo at the top of both home screens. If it's `transparent`, it has no background of its own. */
export function Logo({ transparent = false }: { transparent?: boolean }) {
  const { colorScheme } = useTheme().components.header;
  const { configuration } = useApp();
  const logo = configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  const isExpanded = configuration?.enable_expanded_logo_home === true;

  return (
    <Container minHeight={32} colorScheme={transparent ? undefined : colorScheme}>
      <Container
        height={isExpanded ? 150 : 78}
        pt={isExpanded ? 't8' : 't4'}
        pb="t2"
        px={isExpanded ? 't4' : 't16'}
        alignItems="center"
        justifyContent="center"
      >
        {logo && (
          <Image source={{ uri: logo }} alt="" priority="high" resizeMode="contain" width="100%" height="100%" />
        )}
      </Container>
      {/* Above an expanded logo, which may fill the row, and beside any other. */}
      <Container position="absolute" top={isExpanded ? 12 : 22} right={30}>
        <NotificationIcon />
      </Container>
    </Container>
  );
}
