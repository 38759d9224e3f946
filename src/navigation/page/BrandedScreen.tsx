import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import { Preview } from '@/components/company/Preview/Preview';
import { routeNamed } from '@/navigation/routerMap';
import { useApp } from '@/state/app/AppContext';
import { useHeaderOptions } from './headerOptions';

interface HeaderProps {
  flagId: string;
  /** The name of the screen's route. */
  name: string;
}

/** The navigator renders the header outside the screen, so it gets the flag's look through its options. */
function FlagHeader({ flagId, name }: HeaderProps) {
  const navigation = useNavigation();
  const { configuration } = useApp();
  const headerOptions = useHeaderOptions();

  const updateHeader = useEffectEvent(() => {
    const { headerTitle: Title, ...options } = headerOptions(routeNamed(name)!);
    navigation.setOptions({
      headerBackground: undefined,
      ...options,
      ...(typeof Title === 'function' && {
        headerTitle: (props: Parameters<typeof Title>[0]) => <Preview flagId={flagId}>{Title(props)}</Preview>,
      }),
    });
  });
  useLayoutEffect(() => updateHeader(), [configuration]);
  return null;
}

/** Renders a screen in another flag's theme, header included. The shopper's own flag stays selected. */
export const BrandedScreen = ({ children, ...header }: HeaderProps & { children: ReactNode }) => (
  <Preview flagId={header.flagId}>
    <FlagHeader {...header} />
    {children}
  </Preview>
);
