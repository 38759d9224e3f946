import { ActivityIndicator } from 'react-native';
import { Container } from '@/components/Container/Container';
import { useTheme, type Color } from '@/theme';
import { translate } from '@/translations';

/** The spinner of a screen that has nothing to show yet. */
export function Spinner({ color = 'client.primary.backgroundColor' }: { color?: Color }) {
  const { palette } = useTheme();
  return (
    <Container flexGrow={1} justifyContent="center" p="t8">
      <ActivityIndicator aria-label={translate('accessibility.loading')} size="large" color={palette[color] ?? color} />
    </Container>
  );
}
