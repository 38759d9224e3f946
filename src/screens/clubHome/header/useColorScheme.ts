import { CompositionColor } from '@/api/enums.generated';
import { useTheme } from '@/theme';

/** The colours of a button on the header: never those of its ground. */
export function useColorScheme() {
  const { components } = useTheme();
  const role = components.header.colorScheme === CompositionColor.PRIMARY ? 'secondary' : 'primary';
  return { bgColor: `client.${role}.backgroundColor`, color: `client.${role}.color` } as const;
}
