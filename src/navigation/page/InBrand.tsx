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

/** The navigator draws the header outside the screen: it has to be told. */
function BrandHeader({ flagId, name }: BrandProps) {
  const navigation = useNavigation();
  const { configuration } = useApp();
  const headerOptions = useHeaderOptions();

  const dress = useEffectEvent(() => {
    const { headerTitle: Title, ...options } = headerOptions(routeNamed(name)!);
    navigation.setOptions({
      headerBackground: undefined,
      ...options,
      ...(typeof Title === 'function' && {
        headerTitle: (props: Parameters<typeof Title>[0]) => <Preview flagId={flagId}>{Title(props)}</Preview>,
      }),
    });
  });
  useLayoutEffect(() => dress(), [configuration]);
  return null;
}

/** A screen that shows another brand looks like it, from the header down. The shopper's own brand stays chosen. */
export const InBrand = ({ children, ...brand }: BrandProps & { children: ReactNode }) => (
  <Preview flagId={brand.flagId}>
    <BrandHeader {...brand} />
    {children}
  </Preview>
);
