import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import { Preview } from '@/components/company/Preview/Preview';
import { routeNamed } from '@/navigation/routerMap';
import { useApp } from '@/state/app/AppContext';
import { useHeaderOptions } from './headerOptions';

interface BrandProps {
  flagId: string;
  /** The name of the screen's route. */
  name: string;
}

/** The navigator renders the header outside the screen, so it gets the brand's look through its options. */
function BrandHeader({ flagId, name }: BrandProps) {
  const navigation = useNavigation();
  const { configuration } = useApp();
  const headerOptions = useHeaderOptions();

  const applyBrand = useEffectEvent(() => {
    const { headerTitle: Title, ...options } = headerOptions(routeNamed(name)!);
    navigation.setOptions({
      headerBackground: undefined,
      ...options,
      ...(typeof Title === 'function' && {
        headerTitle: (props: Parameters<typeof Title>[0]) => <Preview flagId={flagId}>{Title(props)}</Preview>,
      }),
    });
  });
  useLayoutEffect(() => applyBrand(), [configuration]);
  return null;
}

/** Renders a screen in another brand's theme, header included. The shopper's own brand stays selected. */
export const BrandedScreen = ({ children, ...brand }: BrandProps & { children: ReactNode }) => (
  <Preview flagId={brand.flagId}>
    <BrandHeader {...brand} />
    {children}
  </Preview>
);
